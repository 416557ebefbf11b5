/*
 * Runs the winch house from padlock to open barrier and models its close-up. The steps in wind go
 * in order: the key removes padlock and hatch, the swallow plate slides away, the crank goes onto
 * the axle, and a click on it lets the marmot wind. The rope exists as a slack and a taut group,
 * which AtBasket receives as well, and the swallow puzzle hangs on the plate. WinchView supplies
 * the paintings, two of them drawn by SwallowBoard.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Puzzle swallow = null!;

    /// <summary>A padlock, a puzzle, a drum: and then somebody has to wind her up.</summary>
    private void AtWinchHouse(Place yard, Thing toCages)
    {
        var open = yard.Part(GorgeRoom.BarrierOpen).Hidden();
        var barrier = yard.Part(GorgeRoom.BarrierShut).Says(Line(40));
        var winch = ZoomShot(24, yard.Area("winch house", 1200, 430, 230, 280), WinchView.Ground);
        var wind = StepsIn(19, winch, inOrder: true);
        var slack = winch.Group("slack rope");
        slack.Part(WinchView.SlackRope);
        slack.Area("drum", WinchView.SlackRope.Area).Says(Line(72));
        var waits = slack.Part(WinchView.CrankOnTheAxle).Says(Line(72)).Hidden();
        var taut = winch.Group("taut rope").Hidden();
        taut.Part(WinchView.TautRope);
        // The same crank painting is in both rope groups: waits with the slack rope, handle with
        // the taut one. The crank step shows both, but handle stays out of sight as long as its
        // group is hidden.
        var handle = taut.Part(WinchView.CrankOnTheAxle).Hidden();
        var crank = WinchView.CrankOnTheAxle.Area;
        // Puts the turning point at (630, 430) of the close-up, as a share of the crank's own box
        // and with height counted from the bottom. Without it the crank would not turn about that
        // point.
        handle.Object.Box!.MovePivot(new((630f - crank.Left) / crank.Width, (crank.Bottom - 430f) / crank.Height));
        AtBasket(yard, slack, taut);

        var plate = winch.Group("swallow plate").Hidden();
        var picture = plate.Part(WinchView.SwallowPlate);
        var asFound = plate.Group("swallow as found");
        asFound.Part(WinchView.SwallowInPieces);
        var openHatch = yard.Part(GorgeRoom.OpenHatch).Hidden();
        var hatch = winch.Part(WinchView.Hatch);
        var padlock = winch.Part(WinchView.Padlock);
        // The padlock drops and has faded by 0.6 seconds, and the hatch starts to slide just then,
        // so nothing moves through the lock. The yard gets its open hatch as well.
        wind.Drop(BrightKey, WinchView.Padlock).Says(Line(36)).Refuses(Line(66), RustyKey).Sounds(HouseSounds.KeyInLock)
            .Plays(1.2f, clip => clip.Show(plate).Shift(padlock, 0, -90, 0.3f, 0.6f, Ease.InQuad).Vanish(padlock, 0.4f, 0.6f).Shift(hatch, -420, until: 1.1f, from: 0.6f).Vanish(hatch, 0.8f, 1.1f)).Shows(openHatch);
        wind.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1, clip => clip.Shift(plate, 460, until: 0.9f, ease: Ease.InOutSine).Vanish(plate, 0.6f, 0.9f));
        wind.Drop(Crank, WinchView.CrankOnTheAxle).Says(Line(37)).SaysFirst(Line(36)).Sounds(HouseSounds.MetalClang).Shows(waits, handle);
        var marmot = winch.Framed("who winds").Part(WinchView.Marmot).Hidden();
        var turn = wind.Click(handle).Plays(3.2f, clip =>
        {
            // The first shift takes no time and sets the marmot 420 lower; from 0.1 to 0.7 it
            // climbs up. The handle starts at 1 second and makes three full turns, 1080 degrees.
            clip.Show(marmot).Shift(marmot, 0, -420, until: 0).Shift(marmot, 0, 0, 0.1f, 0.7f).At(1, Sound(HouseSounds.GearTurns).Play).At(2, Sound(HouseSounds.GearTurns).Play)
                .Turn(handle, 1080, 1, 3.1f, Ease.InOutSine);
            // Six strokes of 0.35 seconds, down and up by turns, last from 1 to 3.1 seconds,
            // exactly as long as the handle turns. An even number brings the marmot back to where
            // it began.
            for (var pull = 0; pull < 6; pull++)
                clip.Shift(marmot, 0, pull % 2 == 0 ? -34 : 0, 1 + pull * 0.35f, 1.35f + pull * 0.35f, Ease.InOutSine);
        });
        // The line and the script's call hang on Started, so they come as the winding begins and
        // not after its 3.2 seconds.
        turn.Hides(winch, barrier).Shows(toCages, open).ThenCloses().Started.Says("Pell_L14_Wind").Calls(script.TaskCompletedBG3);
        swallow = Puzzle(3, picture, WinchView.Ground, new SwallowBoard()).Tips("Pell_L14_Tip_Corner", "Pell_L14_Tip_Swallow_2").AsFound(asFound);
        swallow.Says(swallow.Manager.OnPuzzleOpened, "Pell_L14_Tip_Swallow");
        swallow.Solved.Calls(script.BG3PuzzleCompleted);
        // This rectangle must match what SwallowBoard.FromAfar paints: at 0.86 it begins at 7
        // percent of the width and height and is 86 percent wide.
        asFound.FromAfar((int)(CloseUp.Width / 2 * (1 - WinchView.PlateSize)), (int)(CloseUp.Height / 2 * (1 - WinchView.PlateSize)), (int)(CloseUp.Width * WinchView.PlateSize), swallow, arePainted: true);
    }
}

/// <summary>Behind a hatch an enamel picture, behind the picture a drum with a square axle.</summary>
internal sealed class WinchView() : SmallSet(CatcherLight.Gorge, centimetre: 11, above: 3, far: 170)
{
    /// <summary>Beside the one that is played on.</summary>
    public const float PlateSize = 0.86f;

    private static readonly WinchView View = new();
    public static Painting Ground { get; } = View.Background("winch-view");
    public static Painting SlackRope { get; } = View.Part("slack-rope");
    public static Painting TautRope { get; } = View.Part("taut-rope");
    public static Painting CrankOnTheAxle { get; } = View.Part("crank-on-the-axle");
    public static Painting SwallowPlate { get; } = View.Part("swallow-plate-small");
    public static Painting SwallowInPieces { get; } = View.Part("swallow-plate-in-pieces");
    public static Painting Marmot { get; } = View.Part("marmot-at-the-crank");
    public static Painting Hatch { get; } = View.Part("winch-hatch");
    public static Painting Padlock { get; } = View.Part("winch-padlock");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -2460, -1000);

    protected override void Build(Set set)
    {
        set.Put(GorgeClay.WinchFront, 0, 0, 0);
        set.Put(GorgeClay.Drum, 0, 0, -16);
        // Both ropes lie exactly where the drum is, so changing one for the other does not shift
        // anything.
        set.Apart("slack-rope", GorgeClay.RopeOnDrum(isTaut: false), 0, 0, -16);
        set.Apart("taut-rope", GorgeClay.RopeOnDrum(isTaut: true), 0, 0, -16);
        set.Apart("crank-on-the-axle", CatcherFinds.Crank, 0, 6, 5);
        set.Apart("marmot-at-the-crank", Kit.Marmot.AtTheRim, 27, 52, 22, -20, scale: 1.25f);
        set.Apart("winch-hatch", new(GorgeClay.Hatch), 0, 0, 12);
        set.Apart("winch-padlock", Finds.Padlock, 22, 12, 16, scale: 1.1f);
    }

    protected override void Air(Scenery s)
    {
        // The whole plate is the one that opens the puzzle; the plate in pieces lies on it as its
        // state before solving.
        s.Apart("swallow-plate-small", p => SwallowBoard.FromAfar(p, PlateSize, isWhole: true));
        s.Apart("swallow-plate-in-pieces", p => SwallowBoard.FromAfar(p, PlateSize, isWhole: false));
    }
}
