using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Three open drawers: whatever is touched, she wears. The eighth guest has a swallow, keys and a red bow.</summary>
public sealed class DressUpGame : MiniGameDesign
{
    private static readonly (string[] Things, int Answer)[] Drawers =
    [
        (["fox", "owl", "swallow", "hare", "hedgehog"], 2), (["acorns", "rowan-berries", "little-bells", "little-keys"], 3), (["blue-stripes", "red-bow", "green-dots", "white-bow"], 1),
    ];

    public override int HeartCount => 0;

    protected override void Arrange()
    {
        var game = Field.Add<Pell_Common.Pell_Level_23.MiniGame.Manager>();
        (game.Marker, game.Waves, game.WinSound) = ("MinigameOneHasCompleted", 1, Use(InterfaceSounds.Hint));
        game.Answer = [.. Drawers.Select(drawer => drawer.Answer)];
        foreach (var (kind, (things, _)) in Drawers.Index())
            foreach (var (value, thing) in things.Index())
            {
                var prop = Put(thing, Blank.Part(thing, width: 110, height: 110), new(560 + value * 135, 220 + kind * 210), takesHits: true).Object.Add<Pell_Common.Pell_Level_23.MiniGame.Props>();
                (prop.Kind, prop.Value) = (kind, value);
                prop.Worn = Unlit($"worn {thing}", Blank.Part($"worn-{thing}", width: 160, height: 120), new(250, 220 + kind * 150));
            }
    }
}
