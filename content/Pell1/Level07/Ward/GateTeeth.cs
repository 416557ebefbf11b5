using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>It bites, and it has no keyhole. Its key has teeth.</summary>
    private void Gate()
    {
        var place = SKRectI.Create(206, 200, 190, 740);
        var (bars, open) = (ward.Part(WardRoom.GateBars), ward.Part(WardRoom.GateOpen).Hidden());
        intoRecords = LeadsOn(ward.Way("into the records room", records, place.Left, place.Top, place.Width, place.Height), 0)
            .Hidden();
        var teeth = ZoomShot(19, ward.Area("gate", place), GateTeeth.Ground);
        teeth.Greets(Line(20)).Refuses("Pell_L7_BothHaveTeeth", GateKey);
        var keypad = new TeethKeypad();
        gateLock = Riddle(6, teeth, keypad, tips: 12).Lacks("Pell_L7_NoCode_Teeth");
        keypad.Board.OnCompleted.Calls(script.BG4DoorOpen);
        script.NumberSolvingBG3 = keypad.Board;
        StepsOn(20, ward.Group("gate opens")).Automatic().Sounds(ClinicSounds.BarsSlide)
            .Plays(1.6f, clip => clip.Vanish(bars, 0.2f, 1.4f).Appear(open, 0.4f, 1.5f))
            .Hides(teeth).Shows(intoRecords).Completed.Says(Line(38));
        InnerPanel(8, GateKey, ThingPanel.Ground).Part(ThingPanel.GateKey);
    }
}

/// <summary>Four bars like teeth. A swallow sits at their left.</summary>
internal sealed class GateTeeth() : CloseUp(ClinicLight.Ward)
{
    private static readonly GateTeeth View = new();
    public static Painting Ground { get; } = View.Background("gate-teeth");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(16, 26, 50), new(40, 52, 78), new(16, 26, 50));
        for (var i = 0; i < 4; i++)
        {
            p.Form(new SKRect(-20, 20 + i * 218, 1280, 150 + i * 218), ClinicLight.Steel, 26);
            for (var tooth = 0; tooth < 6; tooth++)
                p.Form(Paths.Rect(70 + tooth * 208, 130 + i * 218, 110, 62), ClinicLight.Steel.Lit(0.14f), 12, upright: true);
        }
    });
}

/// <summary>The gate: bars as long as the teeth of its key. Both begin at the swallow.</summary>
public sealed class TeethKeypad() : Keypad("1403", LevelManager_7.TeethKeypadSolved, hint: 79)
{
    internal static readonly Painting Front =
        PlateOf("teeth-keypad-plate", ClinicLight.Ward, ClinicLight.Steel.Lit(-0.06f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 0)
            p.Swallow(x - 8, y, 88, new(40, 50, 66), 3);
        else
            p.Form(Paths.Rect(x - 40, y - 9, 80, 18), ClinicLight.Steel.Lit(0.1f), 5);
    });

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 5).Select(length => KeypadPaintings.Face($"teeth-keypad-{length + 1}", length, 5, Tooth))];

    private static void Tooth(Painter p, int number, float y)
    {
        var height = 15f * (number + 1);
        p.Fill(Paths.Rect(22, y - 40, 74, 9), new SKColor(70, 80, 96), 3);
        p.Fill(Paths.Rect(44, y - 34, 30, height), new SKColor(70, 80, 96), 4);
    }
}
