/*
 * Sets up the music case as an item that opens into its own panel, with a lock of four picture
 * wheels that guards the roll. SongCase joins the panel, the wheels and the opening step, and
 * SongKeypad supplies the lock's front and its faces.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_7;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void SongCase()
    {
        var box = Container(2, MusicCase, ThingPanel.Ground);
        var lid = StepsIn(11, box);
        box.Part(ThingPanel.CaseOpen);
        var roll = Empties(MusicCase, box.Collectable(MusicRoll, ThingPanel.CaseRoll).Hidden());
        var shut = box.Part(ThingPanel.CaseLid);
        var wheels = InnerPanel(3, box.Area("wheels of the case", 300, 200, 660, 440).Refuses("Pell_L7_SongInPictures", SongSheet).Refuses("Pell_L7_ByHand"), ThingPanel.Ground);
        // The roll appears under the lid before the lid fades. The spot that leads to the wheels
        // is hidden too, so the solved lock can't be opened again.
        lid.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Appear(roll, until: 0.1f).Vanish(shut, 0.2f))
            .Hides(wheels.Trigger!);
        var keypad = new SongKeypad();
        caseLock = Riddle(4, wheels, keypad, tips: 8).Lacks("Pell_L7_NoCode_Song");
        keypad.Board.OnCompleted.Calls(script.BG2BoxSolvingCompleted);
    }
}

/// <summary>The music case: a picture for each verse.</summary>
public sealed class SongKeypad() : Keypad("2103", LevelManager_7.SongKeypadSolved, hint: 52)
{
    /// <summary>
    /// The order counts: a sign's position is the number of its face on the wheel.
    /// </summary>
    internal static readonly string[] Signs = ["moon", "sheep", "sailboat", "round-star", "owl", "candle-light"];

    internal static readonly Painting Front =
        PlateOf("song-keypad-plate", ClinicLight.Control, Makings.Glaze(new(96, 190, 196)), wheels: 4, (p, i, x, y) =>
    {
        // Wheel i gets i + 1 dots, 22 apart and centred on x. Wheel 1 has them at -11 and 11,
        // wheel 2 at -22, 0 and 22.
        for (var line = 0; line <= i; line++)
            p.Ball(x + (line - i / 2f) * 22, y, 8, new(new(70, 44, 40), Grain.None));
    }, floor: new(238, 222, 186), relief: "musical-notes", body: KeypadBody.Scallops);

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } = [.. Signs.Select((sign, i) =>
        KeypadPaintings.Face($"song-keypad-{sign}", i, Signs.Length,
            (p, face, y) => p.PrintedSign(Signs[face], KeypadPaintings.Width / 2f, y, 76, new(60, 50, 66), new(232, 214, 176))))];
}
