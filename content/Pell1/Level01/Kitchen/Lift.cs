using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Below, a lever that needs no power; above, the way to the workshop, behind a code.</summary>
    private void AtLift(Thing gate)
    {
        var lift = ZoomShot(26, gate, Lift.Ground);
        lift.Part(Lift.LeverUp);
        lever = lift.Area("lever", 430, 420, 540, 430);          // whoever pulls it lets go anywhere on its arc
        script.liftOn_s = [LiftTo(attic: true), LiftTo(attic: false)];
        lever.Clicked.Calls(script.liftOn_s[0].ChangeBG);

        var (light, alive) = (lift.Part(Lift.KeypadLit).Hidden(), lift.Part(Lift.ButtonLit).Hidden());
        var dead = lift.Area("dead button", 700, 150, 130, 130).Says("Pell_L1_Inter_19");
        var waiting = lift.Area("waiting button", 700, 150, 130, 130).Says("Pell_L1_LiftAwake").Hidden();
        upperButton = lift.Area("upper button", 700, 150, 130, 130).Hidden();
        upperButton.Clicked.Calls(script.liftOn_s[1].ChangeBG);

        var view = ZoomShot(11, lift.Area("keypad", 440, 100, 240, 110).Hidden(), LockGrounds.Lift);
        var keypad = new LiftKeypad();
        liftCode = Riddle(1, view, keypad).Tips(-1, 0).Lacks("Pell_L1_NoCode_Lift");
        liftCode.Solved.Calls(script.BG1Solving1HasCopmpleted);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, "BG1NumSolvingSideHintViewd");
        script.numberSolving1 = script.Numbersolving2 = rules.BG1Solving1Num = keypad.Board;
        script.puzzleBg1TriggerOff = view.Trigger;
        script.TurnOnAllLights.Hides(dead).Shows(light, view, waiting);
        script.SolvingNumberSolved.Hides(light, dead, waiting).Shows(alive, upperButton);
    }
}

/// <summary>Inside the lift: below a rope lever, which leads to the attic; above it the plate for the workshop, dead without
/// power.</summary>
internal sealed class Lift() : CloseUp(HouseLight.Kitchen)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(-0.06f);
    private static readonly SKRect Plate = new(400, 60, 860, 370), Keypad = new(440, 100, 680, 210);
    private static readonly SKPoint Pivot = new(630, 640);

    private static readonly Lift View = new();
    public static Painting Ground { get; } = View.Background("lift");
    /// <summary>The lever at rest.</summary>
    public static Painting LeverUp { get; } = View.Part("lift-lever-up");
    /// <summary>The light of the keypad, with power.</summary>
    public static Painting KeypadLit { get; } = View.Part("lift-keypad-lit");
    /// <summary>The upper button, alive, and the code that woke it.</summary>
    public static Painting ButtonLit { get; } = View.Part("lift-button-lit");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Wood, 158, upright: true, length: 3000);
            p.Hollow(Whole, 100);
            foreach (var x in new[] { 40f, 1164 })
                p.Plate(Paths.Rect(x, -20, 56, 900), Material.Iron.Lit(0.1f), 0, 5);
            p.Plate(Plate, Material.Brass.Lit(-0.04f), 18, 6);
            p.Rivets(Plate, 20, 8, Material.Brass);
            p.NumberLock(Keypad, "0000");
            p.Fill(Keypad, Tone.Shade.Fade(0.55f), 10);
            Button(p, isLit: false);
            p.Engrave("game-icons:big-gear", 560, 292, 78, Material.Brass.Color.Lit(-0.6f));
            Quadrant(p);
            foreach (var x in new[] { 214f, 1046 })
                Rope(p, x);
        });
        s.Apart("lift-lever-up", p => Lever(p));
        s.Apart("lift-keypad-lit", p =>
        {
            Digits(p, "0000");
        });
        s.Apart("lift-button-lit", p =>
        {
            Digits(p, LiftKeypad.Answer);
            Button(p, isLit: true);
        });
    }

    private static void Digits(Painter p, string shown)
    {
        p.NumberLock(Keypad, shown);
        using var glass = Paths.Box(Keypad.Shrink(14), 6);
        p.Shining(glass, 0.7f);
    }

    private static void Button(Painter p, bool isLit)
    {
        const float x = 766, y = 214;
        using (var ring = Paths.Circle(x, y, 62))
            p.Form(ring, Material.Steel, 5, 8);
        using var cap = Paths.Circle(x, y, 46);
        p.Ball(x, y, 46, new Material(isLit ? new(126, 206, 110) : new(74, 78, 72), Grain.None, Gloss: 0.4f));
        p.Engrave("game-icons:plain-arrow", x, y, 46, isLit ? new(250, 255, 230) : new(40, 42, 46), 180, 1);
        if (!isLit)
            return;
        p.Shining(cap, 0.8f);
        p.Later(q => q.Glow(x, y, 120, new(120, 230, 110), 0.5f));
    }

    /// <summary>The brass arc on which the lever runs: up is the attic, down the kitchen.</summary>
    private static void Quadrant(Painter p)
    {
        using (var arc = Paths.Parse("M430 640C430 500 530 420 630 420C730 420 830 500 830 640C830 780 730 850 630 850"
            + "C530 850 430 780 430 640Z"))
            p.Form(arc, Material.Iron.Lit(0.1f), 7, 14);
        using (var slot = Paths.Parse("M716 520C772 580 772 700 716 760"))
        {
            p.Line(slot, Tone.Shade, 34);
            using (p.At(2, 3))
                p.Line(slot, Tone.Shade.Lit(0.16f), 20);
        }
        p.Engrave("game-icons:plain-arrow", 546, 540, 60, Material.Brass.Color, 180);
        p.Engrave("game-icons:plain-arrow", 546, 740, 60, Material.Iron.Color.Lit(-0.5f));
    }

    private static void Lever(Painter p)
    {
        using var place = p.At(Pivot.X, Pivot.Y, -34);
        p.Shadow(new SKRect(0, -14, 190, 14), 16, 0.7f, 10);
        p.Form(new SKRect(-20, -16, 180, 16), Material.Steel with { Gloss = 0.8f }, 12);
        p.Form("M170 -20C230 -34 300 -30 312 0C300 30 230 34 170 20Z", Material.Oak with { Gloss = 0.4f }, 4, 12);
        p.Knob(0, 0, 30);
    }

    private static void Rope(Painter p, float x)
    {
        var hemp = Material.Linen.Of(new(190, 154, 104));
        var rope = new SKRect(x - 17, -20, x + 17, 880);
        p.Shadow(rope, 12);
        p.Shape(rope, hemp, upright: true);
        for (var y = -30; y < 890; y += 24)
            p.Line(x - 17, y + 20, x + 17, y, hemp.Color.Lit(-0.65f), 4);
        p.Roundness(rope);
    }
}

/// <summary>The code of the lift: what the harbour painting counts.</summary>
public sealed class LiftKeypad() : Keypad(Answer, "BG1Solving1HasCopmpleted", hint: 19)
{
    public const string Answer = "3715";

    protected override Painting Plate { get; } =
        PlateOf("lift-keypad-plate", HouseLight.Kitchen, Material.Brass.Lit(-0.1f), "sailboat", "seagull",
            "lighthouse", BoardSigns.Cloud);
}
