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

/// <summary>Guests wait below lanterns in the colour of their drink. Three bottles, one glass.</summary>
public sealed class DrinksGame : MiniGameDesign
{
    private const int Red = 1, Blue = 2, Yellow = 4, Seats = 3;

    protected override void Arrange()
    {
        var game = Field.Add<Pell_Common.Pell_Level_23.MiniGame_02.Manager>();
        game.Orders = [[Red | Blue], [Blue | Yellow], [Red | Blue, Blue | Yellow], [Red | Blue | Yellow, Red | Blue], [Blue | Yellow, Red | Blue | Yellow], [Red | Blue, Blue | Yellow, Red | Blue | Yellow]];
        (game.Marker, game.Waves) = ("BG5MinigameHasCompleted", game.Orders.Count);
        (game.AudioManager, game.WinSound) = (Audio(InterfaceSounds.Refused, HouseSounds.GlassClink), Use(InterfaceSounds.Hint));
        for (var mix = 0; mix <= (Red | Blue | Yellow); mix++)
            game.Mixes.Add(Unlit($"mix {mix}", Blank.Part($"glass-{mix}", width: 90, height: 130), new(630, 600)));
        foreach (var (i, (name, colour)) in new[] { ("raspberry", Red), ("blueberry", Blue), ("elderflower", Yellow) }.Index())
            Button(Blank.Part(name, width: 90, height: 170), new(300 + i * 110, 600)).Clicked.Calls(game.Pour, colour);
        for (var seat = 0; seat < Seats; seat++)
        {
            var guest = Put($"guest {seat}", Blank.Part($"guest-{seat}", width: 220, height: 260), new(300 + seat * 330, 300), takesHits: true).Object.Add<Pell_Common.Pell_Level_23.MiniGame_02.Character>();
            for (var mix = 0; mix <= (Red | Blue | Yellow); mix++)
                guest.Lanterns.Add(Unlit($"lantern {mix}", Blank.Part($"lantern-{mix}", width: 90, height: 70), new(110, 40), on: guest.Object));
            game.Guests.Add(guest);
        }
    }
}
