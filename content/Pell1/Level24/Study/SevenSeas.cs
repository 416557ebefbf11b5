using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>One bottle from each sea. He wanted to show them to somebody. The seventh has dried up, and stands with Dorric's tea.</summary>
    private void AtSevenSeas(Place late)
    {
        var bottles = ZoomShot(9, late.Area("seven bottles", StudyRoom.Bottles.Area), SevenSeasView.Ground);
        Letter(bottles.Part(SevenSeasView.Label).Says("Pell_L24_Study_Label"), "Pell_L24_Note_Salt", by: TextStyles.OldHand.At(37), width: 206, y: 0);
        bottles.Greets("Pell_L24_Study_Seas");
    }
}

/// <summary>A ship, a shell, weed, ice, a starfish, a pearl. The seventh has dried up.</summary>
internal sealed class SevenSeasView() : StudyView(1330, 400, centimetre: 13, above: 4, far: 220)
{
    private static readonly SevenSeasView View = new();
    public static Painting Ground { get; } = View.Background("seven-seas");
    public static Painting Label { get; } = View.Part("label-on-the-salt");

    protected override void Build(Set set)
    {
        const float upper = -4, lower = 27;
        set.Wall(StudyClay.Panel, 0, 48, -12, 120, 100, 6);
        set.Boards(StudyClay.Wood.Lit(0.1f), 0, upper, 0, 104, 20, 2.4f, 2);
        set.Boards(StudyClay.Wood.Lit(0.1f), 0, lower, 0, 104, 20, 2.4f, 2);
        for (var i = 0; i < 6; i++)
            set.Put(StudyClay.Bottle(i), i < 4 ? i * 21 - 31.5f : i * 18 - 106, i < 4 ? upper : lower, 0, i * 4 - 8);
        set.Apart("label-on-the-salt", new(c => c.Block(StudyClay.Sheet, default, new(18, 13, 0.5f), 0.2f)), 28, lower - 7, 0, -4, -8);
    }
}
