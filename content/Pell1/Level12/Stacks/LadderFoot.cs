/*
 * Sets up the ladder of the stacks, which lacks a wheel. AtLadder registers the room pictures for
 * before and after the repair, and LadderFoot paints the close-up in which the wheel is fitted.
 * The ladder, its lantern and the area for climbing have places further right for the time after
 * it has rolled. Dropping the wheel swaps the pictures, and the pole then leads on to the climb.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>With two wheels it comes rolling, and brings a window pole along.</summary>
    private void AtLadder()
    {
        // The mended ladder stands 116 further right. Its picture, lantern and climbing area share
        // this shift, so the climbing area begins at 236 + 116 = 352.
        const int far = 116;
        var rolled = StacksRoom.LadderOnTwoWheels;
        var (lame, mended) = (stacks.Part(StacksRoom.Ladder), stacks.Part(rolled, rolled.Place.X + far, rolled.Place.Y).Hidden());
        var leaning = stacks.Part(StacksRoom.PoleOnTheLadder).Hidden();
        var (lantern, lanternLater) = (stacks.Area("lantern", 390, 380, 80, 140).Says("Pell_L12_Lantern"),
            stacks.Area("lantern on the mended ladder", 390 + far, 380, 80, 140).Says("Pell_L12_Lantern").Hidden());
        var ladder = ZoomShot(8, stacks.Area("ladder", 236, 170, 190, 660), LadderFoot.Ground).RollsOn(mended, far);
        var mend = StepsIn(5, ladder);
        var climb = stacks.Area("mended ladder", 236 + far, 170, 190, 660).Says("Pell_L12_Climb").Hidden();
        var wheel = ladder.Part(LadderFoot.WheelOnItsAxle).Hidden();
        var pole = ladder.Collectable(Pole, LadderFoot.PoleThatCameAlong).Hidden().Hides(leaning).Shows(climb);
        // The pole shows at 1, while the wheel is still turning from 0.4 to 1.4, so it seems to
        // arrive with the roll.
        mend.Drop(BrassWheel, SKRectI.Create(740, 540, 260, 260)).Says(Line(5)).Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.Appear(wheel, until: 0.3f).Turn(wheel, -200, 0.4f, 1.4f).Show(pole, 1))
            .Hides(lame, lantern).Shows(mended, leaning, lanternLater);
    }
}

/// <summary>One wheel, and one bare axle.</summary>
internal sealed class LadderFoot() : CloseUp(LibraryLight.Stacks)
{
    /// <summary>
    /// X must match the right axle of the clay: 630 + 20 * 11.8 = 866. The wheel in the background
    /// sits on the left one, at 630 - 236 = 394.
    /// </summary>
    public static readonly SKPoint Axle = new(866, 690);

    private static readonly LadderFoot View = new();
    public static Painting Ground { get; } = View.Background("ladder-foot");
    public static Painting WheelOnItsAxle { get; } = View.Part("wheel-on-its-axle");
    public static Painting PoleThatCameAlong { get; } = View.Part("pole-that-came-along");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Stacks(p);
            p.TableGround(690, Material.Granite.Of(new(132, 96, 96)));
            p.PutAt(StacksClay.LadderFoot, 630, 772, 11.8f);
            p.Put(LibraryThings.BrassWheel, 394, 770, 210, Footing.Free);
        });
        s.Apart("wheel-on-its-axle", p => p.Put(LibraryThings.BrassWheel, Axle.X, 770, 210, Footing.Free));
        s.Apart("pole-that-came-along", p => p.Put(LibraryThings.Pole with { Turn = 14 }, 640, 800, 780, Footing.Free));
    }
}
