/*
 * Wires the dumb waiter into the kitchen scene and models its close-up. While the pipe drips, a
 * plain area refuses the player; PipeIsDry swaps it for a zoom shot. In there the main switch
 * brings up the steering, which opens the HatchBoard puzzle, and an automatic step opens the
 * shutter on the car and the file. ReadTheFile then ties the way up to the file's panel. The class
 * DumbWaiter supplies the Paintings: Build models a fixed ground and named pieces, which the scene
 * shows or hides as its steps run.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>
    /// kitchen and script have to be set before this runs. mainSwitch and shafts belong to the
    /// scene and are filled here.
    /// </summary>
    private void AtDumbWaiter()
    {
        // Has the same rectangle as the area for hatch below, because one takes the other's place
        // when the pipe is dry. Change both together.
        var wet = kitchen.Area("dumb waiter without power", 1482, 226, 240, 450).Says(Line(22)).Refuses("Pell_L4_Power", Wrench, RubberRing);
        var power = kitchen.Part(KitchenPassage.Power).Hidden();
        // The rectangle is KitchenPassage's Waiter widened by its frame of 14: 1496 - 14 is 1482,
        // and 336 - 14 is 322. It stays hidden until the ribbon in ReadTheFile is untied.
        var up = LeadsOn(kitchen.Area("up with the soup", 1482, 322, 208, 352), 0, lounge).Sounds(HotelSounds.Whirr).Hidden();
        up.Clicked.Calls(script.GoUpWithTheSoup);
        var hatch = ZoomShot(15, kitchen.Area("dumb waiter", 1482, 226, 240, 450).Hidden(), DumbWaiter.Ground);
        script.PipeIsDry.Hides(wet).Shows(power, hatch);
        var arrives = StepsIn(14, hatch);
        var on = StepsIn(17, hatch);
        var carInRoom = kitchen.Part(KitchenPassage.CarIsHere).Hidden();
        var car = hatch.Part(DumbWaiter.Car).Hidden();
        var file = hatch.Collectable(File, DumbWaiter.File).Hidden();
        var shutter = hatch.Part(DumbWaiter.Shutter).Says(Line(23));
        var lit = hatch.Part(DumbWaiter.SwitchOn).Hidden();
        var steering = hatch.Part(DumbWaiter.Steering).Hidden();
        mainSwitch = hatch.Part(DumbWaiter.SwitchOff);
        // The two positions of the lever are separate paintings that change places quickly; the
        // steering follows from 0.2.
        on.Click(mainSwitch).Sounds(HouseSounds.LampOn)
            .Plays(0.6f, clip => clip.Vanish(mainSwitch, until: 0.1f).Appear(lit, until: 0.1f).Appear(steering, 0.2f))
            .Completed.Says(Line(23));
        // Needs no click. The car is shown at once behind the closed shutter, so that it is there
        // when the shutter goes. Hiding the steering takes away the way into the puzzle, and
        // carInRoom makes the passage agree with the close-up.
        arrives.Automatic().Sounds(HotelSounds.Whirr)
            .Plays(1.6f, clip => clip.Show(car).Vanish(shutter, 0.8f).Appear(file, 1))
            .Hides(steering).Shows(carInRoom);
        script.Puzzle2Button = steering;
        shafts = Puzzle(2, steering, CardLock.Ground, new HatchBoard())
            .Tips("Pell_L4_Hint_Hatch", "Pell_L4_Hint_Hatch_2", TipPages.Hatch, TipPages.HatchMore);
        shafts.Says(shafts.Manager.OnPuzzleOpened, "Pell_L4_Shafts");
        shafts.Solved.Calls(script.BG3_PuzzleCompleted);

        ReadTheFile(up);
    }
}

/// <summary>The dumb waiter, its main switch, and a slate: something for 48 was on its way down.</summary>
internal sealed class DumbWaiter() : SmallSet(HotelLight.Kitchen, centimetre: 12, above: 6, far: 170)
{
    /// <summary>
    /// The x shared by the shaft, car, file, shutter and steering. Slate and switch stand to the
    /// right, at 34.
    /// </summary>
    private const float Middle = -14;

    private static readonly Material Frame = Material.Steel.Lit(-0.06f), Chalk = Glaze(new(226, 228, 220));
    /// <summary>
    /// Has to stand above the paintings, whose initialisers call it. The names given to Part have
    /// to match those given to Apart in Build.
    /// </summary>
    private static readonly DumbWaiter View = new();
    public static Painting Ground { get; } = View.Background("dumb-waiter");
    public static Painting Car { get; } = View.Part("dumb-waiter-car");
    public static Painting File { get; } = View.Part("dumb-waiter-file");
    public static Painting Shutter { get; } = View.Part("dumb-waiter-shutter");
    public static Painting SwitchOff { get; } = View.Part("dumb-waiter-switch-off");
    public static Painting SwitchOn { get; } = View.Part("dumb-waiter-switch-on");
    public static Painting Steering { get; } = View.Part("dumb-waiter-steering");

    protected override void Build(Set set)
    {
        set.Tiled(-14);
        set.Shape(c =>
        {
            // 62 by 66 with walls of 4 leaves an opening of 54 by 58. The car, 52 by 57, and the
            // slats, 53.4 wide, are measured to fit it.
            c.Case(Frame, new(Middle, 1, -2), new(62, 66, 26), wall: 4);
            foreach (var x in new[] { -12f, 12 })                                             // its ropes
                c.Rod(Cloth(new(186, 160, 114)), 0.8f, 0.8f, 0, new(Middle + x, -30, -6), new(Middle + x, 34, -6));
            c.Bolts(Material.Steel.Lit(0.14f), new(Middle, 1, 11.4f), 58, 62, 1);
            c.Block(Frame.Lit(0.1f), new(Middle, 33.4f, 7), new(68, 3.4f, 20), 1);
            c.Block(Material.Oak, new(34, -19, -11), new(28, 25, 4), 1);                      // the slate
            c.Block(new(new(48, 58, 62), Grain.Stone), new(34, -19, -9), new(23.6f, 20.6f, 1.4f), 0.4f);
            HotelItems.FortyEight(c, Chalk, new(31, -13.4f, -8), 2.5f);
            c.Rod(Chalk, 0.6f, 0.6f, 0, new(42.4f, -24, -8), new(42.4f, -14, -8));
            // Larger y is lower, so with its point at -13.8 the arrow beside the 48 points down.
            c.Rod(Chalk, 0.6f, 0.6f, 0, new(40, -16.6f, -8), new(42.4f, -13.8f, -8), new(44.8f, -16.6f, -8));
            c.Block(Material.Oak.Lit(0.1f), new(34, -4.6f, -8), new(28, 1.4f, 6), 0.5f);
            // The shelf's top is at -4.6 - 0.7, so -5.3; half the chalk's height is 0.6, and -5.9
            // lays it exactly on top.
            c.Block(Chalk, new(27, -5.9f, -6.4f), new(3.4f, 1.2f, 1.2f), 0.4f);
            c.Block(Material.Iron.Lit(0.24f), new(34, 17, -9), new(21, 32, 9), 1.8f);         // the switch
            c.Block(Makings.Dark, new(34, 14, -4.4f), new(4.4f, 19, 1.4f), 0.5f);
            c.Bolts(Steel, new(34, 17, -4), 16, 27, 0.9f);
            c.Bend(Makings.Dark, 1.2f, 1.2f, 0, new(34, 1, -9), new(34, -3, -11), new(34, -8, -12));
        });
        set.Apart("dumb-waiter-car", new(c =>
        {
            c.Case(Material.Oak.Lit(0.1f), new(Middle, 1, -4), new(52, 57, 16), wall: 3);
            c.Ball(Brass, new(Middle, -25, 4.4f), new Vector3(3, 2.4f, 1));
        }), 0, 0, 0);
        // The car's inner floor is at 1 + 28.5 - 3, so 26.5, and the file is set just above it.
        // The item must have a Sculpture: the ! checks nothing.
        set.Apart("dumb-waiter-file", HotelItems.File.Sculpture!, Middle, 26, 0, nod: -10, roll: -7, scale: 2);
        set.Apart("dumb-waiter-shutter", new(c =>
        {
            // Slats 4.6 high at a pitch of 4.9 leave 0.3 between them.
            for (var i = 0; i < 12; i++)
                c.Block(Frame.Lit(0.12f + i % 2 * 0.03f), new(Middle, -27 + i * 4.9f, 8), new(53.4f, 4.6f, 2.6f), 1.2f);
            c.Bend(Brass, 0.9f, 0.9f, 0, new(Middle - 7, 26, 9), new(Middle - 6, 27, 12.4f), new(Middle + 6, 27, 12.4f), new(Middle + 7, 26, 9));
        }), 0, 0, 0);
        set.Apart("dumb-waiter-switch-off", new(c => Switch(c, isOn: false)), 34, 14, -4);
        set.Apart("dumb-waiter-switch-on", new(c => Switch(c, isOn: true)), 34, 14, -4);
        set.Apart("dumb-waiter-steering", new(c =>
        {
            // Turned shapes stand upright, so a nod of 90 makes the disc face the viewer. Its
            // wooden face ends at 2, and the arrows below lie in front of it at 2.6.
            using (c.At(0, 0, 0, 0, 90))
            {
                c.Turned(Brass.Lit(-0.1f), "M0 1L15 1L15 -1.4L0 -1.4Z", 0.6f);
                c.Turned(HotelMaterials.Mahogany, "M0 -1L13 -1L13 -2L0 -2Z", 0.3f);
            }
            foreach (var turn in new[] { 0f, 90, 180, 270 })
                using (c.At(0, 0, 2.6f, roll: turn))
                    c.Cut(new Material(Knobs.Claret, Grain.None, 1, 0, 0.5f) { Glow = 0.16f },
                        "M-4 -5L0 -11L4 -5L1.6 -5L1.6 -2.6L-1.6 -2.6L-1.6 -5Z", 1.6f, 0.5f);
            c.Ball(Brass, new(0, 0, 2.4f), new Vector3(1.6f, 1.6f, 1));
        }), Middle, 0, 13);
    }

    /// <summary>A lever in its slot, and a lamp that says that it has power.</summary>
    private static void Switch(Clay c, bool isOn)
    {
        // Negative is up, so the lever points up when it is on.
        var low = isOn ? -6 : 6;
        c.Rod(Steel.Lit(0.1f), 1.2f, 1, 0, new(0, 0, 0), new(0, low, 6));
        c.Ball(new(new(190, 46, 50), Grain.None, 1, 0, 0.6f), new(0, low * 1.16f, 7.4f), 2.8f);
        // Also glows, at 0.5, with the lever off: this close-up opens after PipeIsDry, when there
        // is power.
        c.Ball(new Material(new(120, 240, 140), Grain.None) { Glow = isOn ? 0.9f : 0.5f }, new(0, 14.6f, 0.6f), new Vector3(2, 2, 1.4f));
    }
}
