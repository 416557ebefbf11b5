/*
 * Runs the tea lift from the tray's descent to its return, and paints the tray's close-up. TeaLift
 * hides all later states at first; one automatic step lowers the tray and opens the close-up,
 * where peach and basket are laid down, and another swaps them for the full basket and frees the
 * lever. Clicking the lever calls the level script, and a last automatic step turns the lever and
 * raises the load. Far and near paintings change together, so tunnel and close-up agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>What it wants and how it travels: then the winch box can be opened.</summary>
    private void TeaLift()
    {
        // The way from ledge to foot in the coordinates of Box.Offset, where smaller y is lower.
        // It is added for the descent and subtracted for the climb, so both trips have the same
        // length.
        var down = new Vector2(0, -428);
        var shaft = tunnel.Framed("ropes");
        var tray = shaft.Part(TunnelRoom.TrayAtLedge).Says("Pell_L8_HighTray").Refuses("Pell_L8_TrayIsUp", Peach, Basket);
        var (below, loaded) = (shaft.Part(TunnelRoom.TrayBelow).Hidden(), shaft.Part(TunnelRoom.TrayLoaded).Hidden());
        loadedTray = loaded;
        var (peachFar, basketFar) = (shaft.Part(TunnelRoom.PeachOnTray).Hidden(), shaft.Part(TunnelRoom.BasketOnTray).Hidden());
        var openBox = tunnel.Part(TunnelRoom.WinchOpen).Hidden();
        var box = AtWinchBox();

        var view = ZoomShot(8, tunnel.Area("tray", 1116, 670, 140, 100).Hidden(), TeaTray.Ground).Refuses(Line(56));
        var load = StepsIn(8, view);
        var peach = view.Part(TeaTray.TrayPeach).Hidden();
        var basket = view.Part(TeaTray.TrayBasket).Hidden();
        var full = view.Part(TeaTray.TrayFull).Hidden();
        var looksOn = view.Framed("above").Part(TeaTray.TrayMonkey).Hidden();
        var lever = tunnel.Part(TunnelRoom.LiftLever);
        // The pivot is in the middle of the lever's area, which spans 1246 to 1322, and 14 above
        // its lower edge, so the lever swings about its foot.
        TurnsAbout(lever, TunnelRoom.LiftLever, new(1284, 806));
        // Three areas share this rectangle and take turns: this one until the tray is down,
        // trayNotFull until it is loaded, then liftLever, the one that can be pulled. Each step
        // that shows one hides the one before.
        var atRest = tunnel.Area("lever at rest", 1246, 680, 76, 140).Says("Pell_L8_Lever");
        var trayNotFull = tunnel.Area("lever beside the empty tray", 1246, 680, 76, 140).Says("Pell_L8_TrayNotFull").Hidden();
        liftLever = tunnel.Area("lift lever", 1246, 680, 76, 140).Pulled().Hidden();
        liftLever.Clicked.Calls(script.Bg1LiftUpInBGProcess);
        // The peach rolls left by 190, back again, and then rests 60 to the left; its turns of 70,
        // -70 and 12 go with the rolling. That leaves room before the basket arrives.
        var offer = load.Drop(Peach, TeaTray.Tray).Says(Line(23)).Refuses(Line(56)).Sounds(InterfaceSounds.WoodKnock).Shows(peach, peachFar)
            .Plays(1.9f, clip => clip.Appear(peach, until: 0.2f)
                .Shift(peach, -190, 0, 0.2f, 0.6f, Ease.InOutSine).Turn(peach, 70, 0.2f, 0.6f)
                .Shift(peach, 190, 0, 0.6f, 1.2f, Ease.InOutSine).Turn(peach, -70, 0.6f, 1.2f)
                .Shift(peach, -60, 0, 1.2f, 1.7f, Ease.InOutSine).Turn(peach, 12, 1.2f, 1.7f));
        var carries = load.Drop(Basket, TeaTray.Tray).Says(Line(24)).Sounds(HouseSounds.Cloth).Shows(basket, basketFar, looksOn)
            .Plays(1.6f, clip => clip.Appear(basket, until: 0.3f).Appear(looksOn, 0.6f, 1)
                .At(0.7f, Sound(GardenSounds.Chatter).Play));
        foreach (var laid in new[] { offer, carries })
        {
            laid.Started.Calls(Hub.AlphaTextManager!.LeaveBehind);      // what was said of the other one alone
            laid.Completed.Calls(script.Bg1AnimWithCageToBlinkAnimal);
        }
        // The full basket appears from 0.2 to 0.5 while peach and basket fade, so the tray never
        // looks empty. Outside, one loaded tray replaces the empty tray and the two things on it.
        load.Automatic().Sounds(HouseSounds.Cloth)
            .Plays(1.4f, clip => clip.Vanish(peach, until: 0.4f).Vanish(basket, 0.2f, 0.5f).Appear(full, 0.2f, 0.5f))
            .Hides(view, below, peachFar, basketFar, trayNotFull).Shows(loaded, liftLever).ThenCloses(0.4f)
            .Completed.Says("Pell_L8_Up");

        // Read while the tray is still at its ledge, because Move goes to a fixed place: the
        // target is this offset with 428 taken from y.
        var ledge = tray.Object.Box!.Offset;
        var comes = StepsOn(31, tunnel.Group("tray comes down")).Automatic().Sounds(GardenSounds.Pulley).Hides(tray, atRest)
            .Shows(below, view, trayNotFull)
            .Plays(2, clip => clip.Move(tray, ledge + down, 0.1f, ease: Ease.InOutSine));
        comes.Completed.Calls(script.MonkeyHoldsOutHand).Says(Line(22));
        var foot = loaded.Object.Box!.Offset;
        // The lever is over by 0.3 and the tray starts at 0.4, so the pull seems to cause the
        // lift. Subtracting down adds 428 to the loaded tray's y.
        StepsOn(33, tunnel.Group("tray goes up")).Automatic().Sounds(GardenSounds.Pulley).Hides(liftLever)
            .Plays(3, clip => clip.Turn(lever, -50, until: 0.3f)
                .Move(loaded, foot - down, 0.4f, ease: Ease.InOutSine))
            .Completed.Calls(script.Bg1AnimalComming);
        box.Shows(openBox);
    }
}

/// <summary>A round tray on two ropes, seen from above. Somebody leans over.</summary>
internal sealed class TeaTray() : SmallSet(GardenLight.Tunnel, centimetre: 13, above: 52, far: 130)
{
    public static readonly SKRectI Tray = SKRectI.Create(250, 190, 760, 600);

    private static readonly TeaTray View = new();
    public static Painting Ground { get; } = View.Background("tea-tray-close-up");
    public static Painting TrayPeach { get; } = View.Part("tray-peach");
    public static Painting TrayBasket { get; } = View.Part("tray-basket");
    public static Painting TrayFull { get; } = View.Part("tray-full");
    public static Painting TrayMonkey { get; } = View.Part("tray-monkey");

    protected override void Build(Set set)
    {
        set.Shape(c => c.Paving(new(122, 114, 118), new(0, 16, -10), 220, 170, 30));
        set.Shape(c =>
        {
            using var tray = c.At(0, 6, 2);
            c.Turned(Material.Brass.Lit(-0.2f), "M0 2L24 2L29 -1C30.6 -2.6 30.6 -5 29.4 -5.4C28 -5.4 27.4 -3.6 26 -1.4L0 -1.4Z", 0.5f);
            using (c.At(0, 0, 0, turn: 90))
                c.Turned(Ash.Of(new(168, 142, 110)), "M0 -1L25.4 -1L25.4 -2.6L0 -2.6Z", 0.2f);
            // Draws six seams at x -18 to 18, 7.2 apart. Each is cut to the chord of a circle of
            // radius 25, about 17.3 to either side at x 18 and 24.7 at x 3.6, so none runs past
            // the wooden disc of 25.4.
            for (var i = -3; i < 3; i++)
            {
                var (x, half) = (3.6f + i * 7.2f, MathF.Sqrt(25 * 25 - MathF.Pow(3.6f + i * 7.2f, 2)));
                c.Rod(Ash.Lit(-0.6f), 0.22f, 0.22f, 0, new(x, -2.6f, -half), new(x, -2.6f, half));
            }
            // Knots under the rim, and ropes up to the pulley.
            foreach (var side in new[] { -1, 1 })
            {
                c.Ring(Material.Steel, new(side * 29.6f, -6, 0), 2.2f, 0.7f);
                c.Ball(Hemp, new(side * 29.6f, -9.4f, 0.4f), new Vector3(1.9f, 2.4f, 1.9f));
                c.Bend(Hemp, 0.95f, 0.95f, 0, new(side * 29.6f, -8, 0), new(side * 26, -24, 0), new(side * 19, -50, 0), new(side * 12, -80, 0));
                c.Bend(Hemp, 0.7f, 0.5f, 0, new(side * 29.6f, -10, 1), new(side * 32, -8, 3), new(side * 33, -4, 4));
            }
        });
        // All three stand on the same spot, so the full basket can fade in over the others without
        // a jump.
        set.Apart("tray-peach", OrchardThings.Peach, 0, 4, 4, scale: 1.1f);
        set.Apart("tray-basket", WaterfallThings.Basket, 0, 4, 4);
        set.Apart("tray-full", WaterfallThings.BasketWithPeach, 0, 4, 4);
    }

    /// <summary>
    /// Painted apart from the ground so that the monkey can stay hidden until the basket is laid
    /// down.
    /// </summary>
    protected override void Air(Scenery s) =>
        s.Apart("tray-monkey", p => p.Put(ButtonTheMonkey.Hanging(hasButton: false), 630, 250, 620, Footing.Free));
}
