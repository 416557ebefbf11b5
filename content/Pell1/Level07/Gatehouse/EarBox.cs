/*
 * Runs the gatehouse box whose four ears guard a shutter with a lock of three wheels behind it.
 * AtEarBox builds the close-up, the step that lifts the shutter and the hidden shot of the wheels,
 * then calls Ear for each ear and returns the box to its caller. An ear folds in an automatic step
 * that changes room and close-up together and removes its listening area from the shutter. EarBox
 * paints the pieces, and its Opening places shutter, click areas and lock alike.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>The shutter goes up once nobody listens.</summary>
    private ZoomShot AtEarBox()
    {
        gatehouse.Area("ear box, open", 1264, 420, 104, 186).Says("Pell_L7_EarsAgree");
        var box = ZoomShot(1, gatehouse.Area("ear box", 1264, 420, 104, 186), EarBox.Ground);
        box.Refuses("Pell_L7_FourEars", Wool, Nightcap).Trigger.Refuses("Pell_L7_EarsNoHands");
        var lift = StepsIn(6, box);
        // Opening has whole-number edges, so rounding to the integer rectangle that the areas need
        // loses nothing.
        var opening = SKRectI.Round(EarBox.Opening);
        // Shows the same ground as the box, since the wheels are already painted there behind the
        // shutter. It stays hidden until step 6 has raised the shutter, so the lock cannot be
        // reached earlier.
        var wheels = ZoomShot(3, box.Area("wheels in the ear box", opening).Hidden(), EarBox.Ground);
        var shutter = box.Shutter(EarBox.EarShutter);
        lift.Click(shutter).Sounds(HouseSounds.GearTurns).Plays(0.8f, clip => clip.Raise(shutter))
            .Hides(shutter, gatehouse.Part(GatehouseRoom.SmallShutter)).Shows(wheels);
        var keypad = new EarKeypad();
        earLock = Riddle(0, wheels, keypad, tips: 0).Lacks("Pell_L7_NoCode_Sheep");
        keypad.Board.OnCompleted.Calls(script.SolvingCompletedBG1);
        // Counts down with both ends included. The ear numbers serve as indexes into the lists of
        // paintings, so they have to stay within 0 to 3.
        for (var ear = PorterEar; ear >= WindowEar; ear--)
            Ear(ear, box, opening);
        return box;
    }

    /// <summary>It folds in the room, where the player can see it.</summary>
    private void Ear(int ear, ZoomShot box, SKRectI shutter)
    {
        // One ear has three pictures, in the room, in the close-up and in small, and each has a
        // hidden folded twin. A step that folds the ear must change all three, or the views
        // disagree.
        var (up, down) = (gatehouse.Part(GatehouseRoom.EarUp[ear]), gatehouse.Part(GatehouseRoom.EarDown[ear]).Hidden());
        var (near, lies) = (box.Part(EarBox.BoxEarUp[ear]), box.Part(EarBox.BoxEarDown[ear]).Hidden());
        var (small, smallLies) = (gatehouse.Part(GatehouseRoom.SmallEarUp[ear]), gatehouse.Part(GatehouseRoom.SmallEarDown[ear]).Hidden());
        // Every ear lays such an area over the same shutter. Each goes only with its own ear, so
        // some area covers the shutter until the last has folded.
        var listens = box.Area($"shutter, ear {ear}", shutter).Says(Line(ear));
        // Takes step numbers from 40 on, so ear 3 has 43. Only the large ear in the room is
        // animated; the other two pictures are simply exchanged.
        StepsOn(40 + ear, gatehouse.Group($"ear {ear} folds")).Automatic().Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.8f, clip => clip.Vanish(up, 0.1f, 0.5f).Appear(down, 0.3f, 0.7f))
            .Hides(near, small, listens).Shows(lies, smallLies).Completed.Calls(script.TellOfEars);
        // Different lengths, 4 for ear 0 and 6.1 for ear 3, keep the ears from twitching in time.
        var twitches = Always(up, 4 + ear * 0.7f);
        // Moves the pivot from wherever it was to the middle of an edge, so that the ear swings
        // from there.
        up.Object.Box!.MovePivot(new(0.5f, 0));
        // Rests until 3, flicks to 7 and -5 and is back at 0 by 3.5. That fits into the shortest
        // round of 4, and it starts and ends at the same angle, so no jump shows.
        foreach (var (angle, until) in new[] { (0f, 3f), (7, 3.1f), (-5, 3.3f), (0, 3.5f) })
            twitches.Turn(up, angle, until: until, ease: Ease.InOutSine);
    }
}

/// <summary>Four ears over a shutter, each with a sign of what it hears. Behind it are wheels and three sheep.</summary>
internal sealed class EarBox() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>The opening behind the shutter.</summary>
    public static readonly SKRect Opening = new(292, 388, 968, 772);

    private static readonly EarBox View = new();
    public static Painting Ground { get; } = View.Background("ear-box");
    /// <summary>
    /// The position in the list is the ear's number, and the names must match those that Arrange
    /// composes from the same number.
    /// </summary>
    public static IReadOnlyList<Painting> BoxEarUp { get; } =
    [
        View.Part("box-ear-up-0"),
        View.Part("box-ear-up-1"),
        View.Part("box-ear-up-2"),
        View.Part("box-ear-up-3"),
    ];
    public static IReadOnlyList<Painting> BoxEarDown { get; } =
    [
        View.Part("box-ear-down-0"),
        View.Part("box-ear-down-1"),
        View.Part("box-ear-down-2"),
        View.Part("box-ear-down-3"),
    ];
    public static Painting EarShutter { get; } = View.Part("ear-shutter");

    /// <summary>The foot of an ear.</summary>
    public static SKPoint Ear(int number) => new(330 + number * 200, 236);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            var plate = new SKRect(190, 24, 1070, 828);
            p.Shadow(plate.Shrink(6), 18, 0.8f, 40);
            p.Sculpt((c, plan) =>
            {
                plan.Slab(c, ClayPlates.Matt(new(214, 160, 78)), plate, -3, 1, 1.6f);
                // A negative shrink enlarges. The slab reaches 34 beyond the opening and the cut
                // after it 8, which leaves a rim 26 wide.
                plan.Slab(c, ClayPlates.Matt(new(150, 100, 54)), Opening.Shrink(-34), 0.6f, 2.4f, 1.2f);
                plan.Slab(c, ClayPlates.Matt(new(112, 72, 48)), Opening.Shrink(-8), 1.6f, 9, 0.8f, cut: true);
                plan.Screws(c, plate, 36, 13, 1.2f);
            });
            for (var i = 0; i < 4; i++)
            {
                p.Ball(Ear(i).X, 308, 54, Material.Brass.Lit(0.16f));
                p.Fill(Paths.Circle(Ear(i).X, 308, 44), new(50, 92, 92));
                p.Sign(ClinicFittings.Noises[i], Ear(i).X, 306, 68);
            }
            p.Fill(Opening, Tone.Shade, 10);
            // The lock's own plate, scaled to 0.48, lies over the dark fill and under the shading
            // of the edge, so it appears set back in the box.
            p.Copy(EarKeypad.Front, Opening.Left + 22, Opening.Top - 12, 0.48f);
            p.Hollow(Opening, 24, 10);
        });
        for (var i = 0; i < 4; i++)
        {
            var place = Ear(i);
            s.Apart($"box-ear-up-{i}", p => ClinicFittings.Ear(p, place.X, place.Y + 14, 158, isUpright: true));
            s.Apart($"box-ear-down-{i}", p => ClinicFittings.Ear(p, place.X - 46, place.Y + 8, 124, isUpright: false));
        }
        s.Apart("ear-shutter", p =>
        {
            // Dark backing, so that the wheels do not show between the slats.
            p.Fill(Opening, Tone.Shade, 8);
            p.Sculpt((c, plan) =>
            {
                var steel = ClayPlates.Matt(new(122, 150, 156));
                // Eight slats at a spacing of 48 fill the opening's height of 384 exactly. Width
                // is divided by 10 because the model is built in units of ten pixels.
                for (var i = 0; i < 8; i++)
                    using (plan.From(c, Opening.MidX, Opening.Top + 24 + i * 48, 1.2f, nod: -14))
                        c.Block(steel.Lit(i % 3 * 0.04f - 0.04f), default, new(Opening.Width / 10 - 0.6f, 4.6f, 1), 0.5f);
                plan.Bend(c, ClayPlates.Gold, 11, (Opening.MidX - 74, Opening.Bottom - 62, 2), (Opening.MidX - 60, Opening.Bottom - 30, 5), (Opening.MidX + 60, Opening.Bottom - 30, 5), (Opening.MidX + 74, Opening.Bottom - 62, 2));
            });
            p.Hollow(Opening, 22, 8);
        });
    }
}

/// <summary>The lock of the ear box: how many white, black and spotted sheep.</summary>
public sealed class EarKeypad() : Keypad("352", LevelManager_7.EarKeypadSolved, hint: 15)
{
    /// <summary>
    /// One painting serves both the lock and the small copy behind the shutter, so they cannot
    /// differ. Its three wheels match the three digits handed to the base class.
    /// </summary>
    internal static readonly Painting Front = PlateOf("ear-keypad-plate", ClinicLight.Gatehouse, Makings.Glaze(new(236, 178, 78)),
        wheels: 3, (p, i, x, y) => ClinicFittings.Sheep(p, x - 8, y + 46, 88, i), floor: new(96, 146, 104), relief: "human-ear", body: KeypadBody.Crest);

    protected override Painting Plate => Front;
}
