/*
 * Builds the inside of the lift: a lever that takes the player to the attic, and a button to the
 * workshop that needs power and a code. AtLift wires both, and moves the button from dead to
 * waiting to usable as the script reports the lights and the solved lock. Lift models the cabin in
 * Build and adds painted light in Air; the lit parts lie over the ground picture until they are
 * wanted. LiftKeypad is the lock itself, and its answer is also what the lit keypad shows
 * afterwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Below, a lever that needs no power; above, the way to the workshop, behind a code.</summary>
    private void AtLift(Thing gate)
    {
        var lift = ZoomShot(26, gate, Lift.Ground);
        lift.Trigger.Refuses("Pell_L1_LiftCarries");
        var handle = lift.Part(Lift.Handle);
        // The handle has to turn about the same Pivot at which Lever models it, or it would swing
        // away from its disc.
        TurnsAbout(handle, Lift.Handle, Lift.Pivot);
        var pull = lift.Object.AddChild("pull").Add<Animator>();
        lever = lift.Area("lever", 430, 420, 540, 430).Refuses("Pell_L1_LiftCarries").Pulled();
        // The order counts: the lever uses entry 0, the attic, and the upper button entry 1, the
        // workshop. The array must be filled before the lines below bind to its entries.
        script.liftOn_s = [LiftTo(attic: true), LiftTo(attic: false)];
        // Lever is modelled at a roll of 34, so turning by 68 takes it just as far to the other
        // side of level. It arrives at 0.4 s, and the room changes at 0.45 s, shortly before the
        // clip ends.
        pull.Clip("up", 0.5f).Turn(handle, 68, until: 0.4f).At(0.45f, script.liftOn_s[0].ChangeBG);
        lever.Clicked.Calls(pull.Play, "up").Calls(Hub.Answer);

        lift.Area("gear", 514, 240, 102, 96).Says("Pell_L1_LiftGear");
        var (light, alive) = (lift.Part(Lift.KeypadLit).Hidden(), lift.Part(Lift.ButtonLit).Hidden());
        // Three areas share this rectangle and take turns: dead without power, waiting with power
        // but no code, and the upper button that really moves the lift. A change to the rectangle
        // belongs in all three.
        var dead = lift.Area("dead button", 700, 150, 130, 130).Says("Pell_L1_Inter_19");
        var waiting = lift.Area("waiting button", 700, 150, 130, 130).Says("Pell_L1_LiftAwake").Hidden();
        upperButton = lift.Area("upper button", 700, 150, 130, 130).Refuses("Pell_L1_LiftCarries").Hidden();
        upperButton.Clicked.Calls(script.liftOn_s[1].ChangeBG);

        var view = ZoomShot(11, lift.Area("keypad", 440, 100, 240, 110).Hidden(), LockGrounds.Lift);
        var keypad = new LiftKeypad();
        liftCode = Lock(1, view, keypad, script.BG1Solving1HasCopmpleted).Tips(-1, 0).Lacks("Pell_L1_NoCode_Lift");
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.LiftKeypadNoted);
        // Script and rules get the very same board, so both see one state of the lock.
        script.numberSolving1 = rules.BG1Solving1Num = keypad.Board;
        script.puzzleBg1TriggerOff = view.Trigger;
        // Power removes the dead button and brings the lit keypad, the way into the lock and the
        // waiting button.
        script.TurnOnAllLights.Hides(dead).Shows(light, view, waiting);
        // The dead button is hidden here as well, so the end state doesn't depend on the power
        // event having come first. The lit digits go too, since the picture of the living button
        // brings its own.
        script.SolvingNumberSolved.Hides(light, dead, waiting).Shows(alive, upperButton);
    }
}

/// <summary>Inside the lift: below a rope lever, which leads to the attic; above it the plate for the workshop, dead without
/// power.</summary>
internal sealed class Lift() : SmallSet(HouseLight.Kitchen, centimetre: 10, above: 3, far: 300)
{
    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(-0.06f);
    private static readonly Material Iron = new(new(92, 98, 114), Grain.Plaster, 1, 0.3f, 0.4f);
    /// <summary>
    /// The same 10 as the set's centimetre above. It lets Build place clay by picture coordinates,
    /// so the model and what Air paints on it line up.
    /// </summary>
    private static readonly Elevation Plan = new(10);
    /// <summary>
    /// Keypad is the same rectangle as the area in AtLift, written there as a corner and a size:
    /// 440 + 240 = 680 and 100 + 110 = 210.
    /// </summary>
    private static readonly SKRect Plate = new(400, 60, 860, 370), Keypad = new(440, 100, 680, 210);
    private const string UpArrow = "M0 -3L2.8 0L1.1 0L1.1 3L-1.1 3L-1.1 0L-2.8 0Z";

    /// <summary>What the lever turns about.</summary>
    public static readonly SKPoint Pivot = new(630, 640);

    private static readonly Lift View = new();
    public static Painting Ground { get; } = View.Background("lift");
    /// <summary>The lever, as it stands in the kitchen: down.</summary>
    public static Painting Handle { get; } = View.Part("lift-handle");
    /// <summary>The light of the keypad, with power.</summary>
    public static Painting KeypadLit { get; } = View.Part("lift-keypad-lit");
    /// <summary>The upper button, alive, and the code that woke it.</summary>
    public static Painting ButtonLit { get; } = View.Part("lift-button-lit");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Nine planks of 155, set 158 apart, leave a gap of 3 between neighbours. The shade
            // repeats after four planks: i * 5 % 4 gives 0, 1, 2, 3, so Lit gets -0.06, -0.02,
            // 0.02 and 0.06.
            for (var i = 0; i < 9; i++)
                Plan.Slab(c, Wood.Lit(i * 5 % 4 * 0.04f - 0.06f), Paths.Rect(i * 158 - 82, -60, 155, 1000), -8, -4, 0.7f);
            foreach (var x in new[] { 40f, 1164 })
            {
                Plan.Slab(c, Iron, Paths.Rect(x, -60, 56, 1000), -5, -1, 0.8f);
                // Six rivets on each rail, at 60, 210 and so on to 810; x + 28 is the middle of a
                // rail 56 wide.
                for (var y = 60; y < 860; y += 150)
                    c.Ball(Iron.Lit(0.16f), Plan.At(x + 28, y, -1), new Vector3(1.1f, 1.1f, 0.7f));
            }
            foreach (var x in new[] { 214f, 1046 })
                Rope(c, x);
            Plan.Slab(c, Material.Brass, Plate, -5, -2, 1.8f);
            Plan.Screws(c, Plate, 20, 9, -1.9f);
            Plan.Slab(c, Makings.Dark, Keypad.Shrink(-6), -2.4f, -1.6f, 0.6f);
            Plan.Disc(c, Material.Steel.Lit(0.1f), 766, 214, 56, -2.4f, -0.8f, 0.6f);
            using (Plan.From(c, 560, 292, -1.6f))
            {
                c.Cut(Material.Brass.Lit(-0.3f), Makings.Cog(10, 3, 4, 0.2f), 0.8f, 0.15f);
                c.Ball(Material.Brass, default, new Vector3(1.4f, 1.4f, 0.7f));
            }
            Quadrant(c);
        });
        // The unlit button belongs to the ground picture and stays there for good; the lit one is
        // a separate part laid over it.
        set.Shape(c => Button(c, isLit: false));
        set.Apart("lift-handle", new(Lever), 0, 0, 0);
        set.Apart("lift-button-lit", new(c =>
        {
            using (c.At(0, 0, 0.14f))       // it covers the other one
                Button(c, isLit: true);
        }), 0, 0, 0);
    }

    /// <summary>
    /// Adds the painted light to the model. A name used here and in Build means one part, so the
    /// living button gets its clay there and its digits and glow here.
    /// </summary>
    protected override void Air(Scenery s)
    {
        s.OnBack(p =>
        {
            p.NumberLock(Keypad, "0000");
            // Has to come after the digits: the shade over them makes the keypad look dead.
            p.Fill(Keypad, Tone.Shade.Fade(0.55f), 10);
        });
        s.Apart("lift-keypad-lit", p => Digits(p, "0000"));
        s.Apart("lift-button-lit", p =>
        {
            Digits(p, LiftKeypad.Answer);
            p.Later(q => q.Glow(766, 214, 120, new(120, 230, 110), 0.5f));
        });
    }

    private static void Digits(Painter p, string shown)
    {
        p.NumberLock(Keypad, shown);
        using var glass = Paths.Box(Keypad.Shrink(14), 6);
        p.Shining(glass, 0.7f);
    }

    private static void Button(Clay c, bool isLit)
    {
        // Held until the method ends, so that ball and arrow are both placed from the button's
        // middle.
        using var there = Plan.From(c, 766, 214, -0.6f);
        c.Ball(isLit ? Makings.Glaze(new(126, 206, 110)) with { Glow = 0.7f } : Makings.Glaze(new(78, 84, 78)), default, new Vector3(4.6f, 4.6f, 1.7f));
        c.Cut(isLit ? Makings.White : Makings.Dark, UpArrow, 4.4f, 0.2f);
    }

    /// <summary>The disc on which the lever runs: up is the attic, down the kitchen.</summary>
    private static void Quadrant(Clay c)
    {
        Plan.Disc(c, Iron, Pivot.X, Pivot.Y, 206, -5, -2.4f, 0.9f);
        Plan.Disc(c, Iron.Lit(0.1f), Pivot.X, Pivot.Y, 186, -3, -1.4f, 0.5f);
        // The slot runs from 120 above the pivot to 120 below it, the same on both sides, to suit
        // the lever's two positions.
        Plan.Bend(c, Makings.Dark, 15, (716, 520, -1.4f), (744, 572, -1.4f), (754, 640, -1.4f), (744, 708, -1.4f), (716, 760, -1.4f));
        using (Plan.From(c, 546, 548, -0.8f))
            c.Cut(Material.Brass, UpArrow, 1, 0.2f);
        using (Plan.From(c, 546, 734, -0.8f, roll: 180))
            c.Cut(Iron.Lit(-0.4f), UpArrow, 1, 0.2f);
        for (var i = 0; i < 8; i++)
        {
            // Eight bolts, 45 degrees apart. The 0.39 is about half a step, so none sits straight
            // above or beside the pivot. At 192 from the middle they lie on the rim between the
            // discs of 186 and 206.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + 0.39f);
            c.Ball(Iron.Lit(0.2f), Plan.At(Pivot.X + sin * 192, Pivot.Y + cos * 192, -1.4f), new Vector3(0.8f, 0.8f, 0.5f));
        }
    }

    private static void Lever(Clay c)
    {
        // The arm is built along its own x axis from the pivot outwards, and the roll lowers it as
        // a whole.
        using var there = Plan.From(c, Pivot.X, Pivot.Y, 1.6f, roll: 34);
        c.Ball(Material.Steel, default, new Vector3(3.4f, 3.4f, 2));
        c.Rod(Material.Steel.Lit(0.12f), 1.5f, 1.3f, 0, new(0, 0, 0.6f), new(18, 0, 2));
        c.Rod(Material.Oak.Lit(0.1f), 2, 2.8f, 0, new(17, 0, 2), new(21, 0, 2.4f), new(29, 0, 2.8f));
        c.Ball(Material.Brass, new(0, 0, 1.8f), new Vector3(1.4f, 1.4f, 0.8f));
    }

    private static void Rope(Clay c, float x)
    {
        var hemp = new Material(new(196, 158, 106), Grain.Cloth, 1, 1);
        // A phase of pi puts the second strand opposite the first at every point. With 0.9 radians
        // a point, one turn takes about seven points, and 64 points 15 apart run from -40 to 905,
        // past both ends of the view.
        foreach (var phase in new[] { 0f, MathF.PI })       // two strands around each other
            c.Bend(hemp.Lit(phase * 0.03f - 0.05f), 1.2f, 1.2f, 0, [.. Enumerable.Range(0, 64).Select(i => Plan.At(x, i * 15 - 40, -2)
                + new Vector3(MathF.Sin(i * 0.9f + phase), 0, MathF.Cos(i * 0.9f + phase)) * 0.8f)]);
    }
}

/// <summary>The code of the lift: what the harbour painting counts.</summary>
public sealed class LiftKeypad() : Keypad(Answer, LevelManager_1.LiftKeypadSolved, hint: 19)
{
    /// <summary>
    /// Used by the lock and by the picture of the lit keypad, so that the two can't disagree.
    /// </summary>
    public const string Answer = "3715";

    protected override Painting Plate { get; } =
        PlateOf("lift-keypad-plate", Mood.Board, Makings.Glaze(new(64, 124, 168)), wheels: 4, (p, wheel, x, y) => p.Sculpt(x, y, (c, _) =>
        {
            // The wheel's number picks its relief, size and drop: boat, gull, lighthouse, cloud.
            // There must be an entry for each of the four wheels, or the index runs out of range;
            // a new order would put other pictures over the digits.
            var (shape, size, down) = new (Action<Clay>, float, float)[]
            {
                (boat => HarbourRelief.Boat(boat, Makings.Glaze(new(214, 74, 56))), 0.44f, 3.4f), (HarbourRelief.Gull, 0.62f, 0.8f), (HarbourRelief.Lighthouse, 0.25f, 5), (HarbourRelief.Cloud, 0.5f, 0.8f),
            }[wheel];
            using (c.At(0, down, 0, scale: size))
                shape(c);
        }), floor: new(34, 66, 104), relief: "elevator", body: KeypadBody.Arch);
}
