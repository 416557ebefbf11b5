/*
 * Plays the aquarium scene around the Director, a big fish that lies on a key. A pull at the chain
 * lights the water, and a knock on the glass brings up a thought and a choice; the script's
 * optionA then opens the way with steak and gong, optionB the way with the landing net. Both ways
 * end in a call of BG4_FishTankAnimation. AtTank wires the steps, areas and clips, while
 * DirectorsTank paints the ground and the movable parts and holds the rectangles and the lift that
 * the wiring relies on.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtTank()
    {
        // The wide view has two pictures of the lit tank in one hidden group: pulling the chain
        // shows the group, and the gong later swaps one picture for the other inside it.
        var litInRoom = lounge.Group("lit tank").Hidden();
        var (liesInRoom, dinesInRoom) =
            (litInRoom.Part(AquariumLounge.TankLit), litInRoom.Part(AquariumLounge.TankAfterDinner).Hidden());
        var tank = ZoomShot(18, lounge.Area("tank", 390, 206, 576, 426), DirectorsTank.Ground);
        tank.Closed.Calls(script.TurnFromDirector);
        var water = StepsIn(22, tank);
        // Each group holds the drop places of one choice. Both are hidden here and an option shows
        // its own, so the steak finds no place before optionA, nor the net before optionB.
        var (meat, net) = (tank.Group("dinner"), tank.Group("net"));
        meat.Object.Hide();
        net.Object.Hide();
        script.optionA.Shows(meat);
        script.optionB.Shows(net);

        // The key lies below him from the beginning; only his belly is in the way.
        var steak = tank.Part(DirectorsTank.Steak).Hidden();
        // Placed Lift higher than it was painted, so its resting offset is the end of the scoop,
        // with the key raised. Scoops counts back from there.
        var landing = tank.Framed("water", DirectorsTank.Water)
            .Part(DirectorsTank.Net, DirectorsTank.Net.Place.X, DirectorsTank.Net.Place.Y - DirectorsTank.Lift).Hidden();
        var below = tank.Part(DirectorsTank.Key);
        var dining = tank.Part(DirectorsTank.Dining).Hidden();
        var director = tank.Part(DirectorsTank.Director);
        // Same painting as below, in the same place: below can only be looked at, key can be
        // taken. The automatic step of water swaps them.
        var key = tank.Collectable(RoomKey, DirectorsTank.Key).Hidden();
        var dark = tank.Part(DirectorsTank.InTheDark);
        var knock = tank.Area("the Director", DirectorsTank.DeepSide).Hidden();
        // Whoever reaches for him, for the key or for anything else in there has to say how.
        var asks = tank.Area("the Director's water", DirectorsTank.Water).Hidden();
        asks.Clicked.Calls(script.ShowDynamicPopUp);
        // Once a choice is made this area must go, as it covers all the water and with it the
        // places where steak and net are dropped.
        script.optionA.Hides(asks);
        script.optionB.Hides(asks);
        think = tank.Part(DirectorsTank.Think).Hidden();
        think.Clicked.Calls(script.ShowDynamicPopUp);
        script.afterSelectDynamicOption = think;
        var chain = tank.Part(DirectorsTank.Chain);
        var pull = tank.Over(DirectorsTank.Chain);
        // The ground is painted lit all along; the light comes on because the dark picture over it
        // vanishes. The chain drops by 26 and springs back to a shift of 0.
        water.Click(pull).Sounds(HouseSounds.LampOn)
            .Plays(0.9f, clip => clip.Shift(chain, 0, -26, until: 0.15f)
                .Shift(chain, 0, 0, until: 0.6f, ease: Ease.OutBack).Vanish(dark, 0.1f))
            .Hides(pull).Shows(knock, litInRoom);
        water.Click(knock).Sounds(HouseSounds.GlassClink).Plays(1.4f, clip => clip.Appear(think, 0.9f))
            .Hides(knock).Shows(asks).Started.Says(Line(24));
        water.Automatic().Hides(below).Shows(key);

        // The Director is served wherever the water is touched: nobody should have to guess his table.
        var served = meat.Area("water", DirectorsTank.Water).Says(Line(25));
        // The steak may go to the far side or anywhere else in the water. Taking it hides served
        // and shows strike, so the gong can only call him once there is something to eat.
        var feeds = StepsOn(21, meat).AlsoOn(served);
        var gong = tank.Part(DirectorsTank.Gong);
        // Several areas lie over the one gong and take turns: unrung speaks before the meal,
        // another replaces it under optionB, and rung takes over after the meal. Only strike
        // starts the meal.
        var unrung = tank.Over(DirectorsTank.Gong).Says("Pell_L4_Gong");
        script.optionB.Hides(unrung).Shows(tank.Over(DirectorsTank.Gong).Says("Pell_L4_Gong_Net").Hidden());
        var rung = tank.Over(DirectorsTank.Gong).Says("Pell_L4_GongRung").Hidden();
        // Puts the pivot in the middle of the upper edge, so that the gong swings from its straps
        // in Dines.
        gong.Object.Box!.MovePivot(new(0.5f, 1));
        var strike = tank.Over(DirectorsTank.Gong).Hidden();
        feeds.Drop(Steak, meat.Spot("far side", DirectorsTank.FarSide)).Says(Line(25)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.7f, clip => clip.Appear(steak))
            .Hides(served).Shows(strike).Completed.Says("Pell_L4_Served");
        feeds.Click(strike).Sounds(HotelSounds.Gong).Plays(6, Dines)
            .Hides(strike, unrung, director, steak, liesInRoom).Shows(rung, dining, dinesInRoom)
            .Completed.Calls(script.BG4_FishTankAnimation);

        // He turns round, sails over and takes his dinner in three bites.
        void Dines(AnimationClip clip)
        {
            // The place at the table is read before the clip moves dining to where the Director
            // lay; it is the goal of the swim and of the return after each bite.
            var (start, table) = (director.Object.Box!, dining.Object.Box!.Offset);
            foreach (var fish in new[] { director, dining })
                fish.Object.Box!.MovePivot(new(0.5f, 0.5f));
            // The turn is made from two flat pictures. By 1.3 the Director has shrunk to 0.08 of
            // his width and disappears, and dining, painted the other way round, widens from 0.08
            // in the same spot until 1.7. The swim from 1.5 to 3.5 overlaps the end of that.
            clip.Turn(gong, 7, until: 0.1f).Turn(gong, -5, until: 0.4f, ease: Ease.InOutSine)
                .Turn(gong, 3, until: 0.8f, ease: Ease.InOutSine).Turn(gong, 0, until: 1.2f, ease: Ease.InOutSine)
                .Scale(director, new Vector2(0.08f, 1), 1, 1.3f, Ease.InQuad).Fade(director, 0, 1.3f, 1.3f)
                .Show(dining).Fade(dining, 0, until: 0).Fade(dining, 1, 1.3f, 1.3f)
                .Move(dining, start.Offset, until: 0).Scale(dining, new Vector2(0.08f, 1), until: 0)
                .Scale(dining, 1, 1.3f, 1.7f, Ease.OutQuad).Turn(dining, 9, until: 0)
                .Turn(dining, 14, 1.5f, 2.2f, Ease.InOutSine).Turn(dining, 0, 2.6f, 3.5f, Ease.InOutSine)
                .Move(dining, table, 1.5f, 3.5f, Ease.InOutSine).At(1.2f, Sound(HotelSounds.Splash).Play);
            // The bites come at 3.7, 4.3 and 4.9 and shrink the steak to 0.7, 0.4 and 0.1. The
            // last shrink ends at 5.08, just before the fade is done. A fourth bite would ask for
            // a scale of -0.2, so the rule and the fade would have to change with the count.
            for (var bite = 0; bite < 3; bite++)
            {
                var time = 3.7f + bite * 0.6f;
                clip.Move(dining, table + new Vector2(24, -8), time, time + 0.14f)
                    .Move(dining, table, time + 0.14f, time + 0.4f, Ease.InOutSine)
                    .Scale(steak, 0.7f - bite * 0.3f, time + 0.1f, time + 0.18f)
                    .At(time + 0.1f, Sound(HouseSounds.WaterDrop).Play);
            }
            clip.Fade(steak, 0, 5.05f, 5.1f);
        }

        var scooped = net.Area("water", DirectorsTank.Water).Says(Line(27));
        var scoops = StepsOn(30, net).AlsoOn(scooped);
        scoops.Drop(LandingNet, net.Spot("deep side", DirectorsTank.DeepSide)).Says(Line(27)).Refuses(Line(26))
            .Sounds(HotelSounds.Splash).Plays(4, Scoops)
            .Hides(scooped).Shows(landing).Completed.Calls(script.BG4_FishTankAnimation);
        // The raised net stays in the picture until the key is taken.
        key.Hides(landing);

        // It goes under him, and comes up with the key. He doesn't even look.
        void Scoops(AnimationClip clip)
        {
            var (up, lift) = (landing.Object.Box!.Offset, new Vector2(0, DirectorsTank.Lift));
            // Offsets grow upwards, so up - lift is the low point. The net comes in from the upper
            // right, is down at 1.3 with 70 still to go, lies under him by 1.9, waits until 2.2
            // and is up again at 3.8.
            clip.Show(landing).Move(landing, up + new Vector2(220, 400), until: 0)
                .Move(landing, up - lift + new Vector2(70, 0), until: 1.3f, ease: Ease.InOutSine)
                .Move(landing, up - lift, until: 1.9f, ease: Ease.InOutSine)
                .Move(landing, up, 2.2f, 3.8f, Ease.InOutSine).At(3.2f, Sound(HotelSounds.Splash).Play);
            // Both pictures of the key rise by the same 470 and in the same time as the net, so
            // the key seems to lie in it whichever of the two is showing.
            foreach (var part in new Thing[] { below, key })
                clip.Move(part, part.Object.Box!.Offset + lift, 2.2f, 3.8f, Ease.InOutSine);
        }
    }
}

/// <summary>The Director, from as near as he allows. He lies on the key of room 48.</summary>
internal sealed class DirectorsTank() : CloseUp(HotelLight.Lounge)
{
    private const float Bottom = 800;

    private static readonly DirectorsTank View = new();
    public static Painting Ground { get; } = View.Background("tank");
    public static Painting InTheDark { get; } = View.Part("tank-dark");
    public static Painting Key { get; } = View.Part("tank-key");
    public static Painting Steak { get; } = View.Part("tank-steak");
    public static Painting Director { get; } = View.Part("tank-director");

    /// <summary>He has turned round and eats.</summary>
    public static Painting Dining { get; } = View.Part("tank-dining");

    /// <summary>Under him; its handle reaches out of the tank.</summary>
    public static Painting Net { get; } = View.Part("tank-net");
    public static Painting Chain { get; } = View.Part("tank-chain");
    public static Painting Gong { get; } = View.Part("tank-gong");
    public static Painting Think { get; } = View.Part("tank-think");

    /// <summary>All that lies behind the glass.</summary>
    public static readonly SKRectI Water = SKRectI.Create(50, 60, 1160, 760);

    /// <summary>How high the net lifts the key.</summary>
    public const int Lift = 470;

    /// <summary>Where his dinner is served, and where a net goes under him.</summary>
    public static readonly SKRectI FarSide = SKRectI.Create(800, 420, 340, 380), DeepSide = SKRectI.Create(110, 420, 640, 390);

    protected override void Arrange(Scenery s)
    {
        // Has to match Water, which is the same rectangle written as 1160 by 760 from (50, 60):
        // this one is the opening that is seen, the other the area that can be touched.
        var pane = new SKRect(50, 60, 1210, Bottom + 20);
        s.OnBack(p =>
        {
            Aquariums.Water(p, pane, isLit: true);
            p.Put(Finds.Shell, 930, Bottom, 74, Footing.Lying);
            Aquariums.Glass(p, pane);
            p.Sculpt((c, plan) => Frame(c, plan, pane));
        });
        s.Apart("tank-key", p => p.Put(HotelItems.RoomKey with { Turn = -4 }, 400, Bottom - 4, 176, Footing.Lying));
        s.Apart("tank-steak", p => p.Put(HotelItems.Steak with { Turn = 8 }, 1070, Bottom - 14, 130, Footing.Lying));
        s.Apart("tank-director", p => p.Put(Groupers.Director, 410, Bottom - 34, 350, Footing.Free));
        s.Apart("tank-dining",
            p => p.Put(new Prop(Groupers.Director) { Flip = true, Turn = 9 }, 712, Bottom - 46, 350, Footing.Free));
        s.Apart("tank-net", p => p.Put(HotelItems.Net(64) with { Turn = -165 }, 489, 869, 1024, Footing.Free));
        s.Apart("tank-dark", p =>
        {
            // The blend is not quite opaque, with an alpha of 200 above and 236 below, so what
            // lies under it stays faintly visible. The clip keeps the soft shape off the frame.
            using var water = Paths.Box(pane);
            p.Blend(water, new SKPoint(0, 60), new SKPoint(0, 800), new(10, 36, 78, 200), new(6, 22, 54, 236));
            using var clip = p.Inside(water);
            p.SoftFill(Paths.Parse("M120 650C160 520 320 470 480 500C580 520 620 570 650 590C690 540 730 540 740 560"
                + "C750 620 750 680 740 720C700 720 670 690 650 670C580 750 400 780 260 750C180 730 110 700 120 650Z"),
                new SKColor(2, 10, 28).Fade(0.8f), 20);
        });
        s.Apart("tank-chain", p =>
        {
            p.Sculpt((c, plan) =>
            {
                c.Chain(ClayPlates.Gold, 1.1f, plan.At(170, 30, 6), plan.At(170, 276, 6));
                c.Ball(ClayPlates.Gold, plan.At(170, 300, 6), 2.9f);
            });
            p.Later(q => q.Glow(170, 300, 70, new(255, 206, 120), 0.35f));
        });
        s.Apart("tank-gong", p =>
        {
            using (var disc = Paths.Circle(1070, 170, 92))
                p.Shadow(disc, 16, 0.5f);
            p.Sculpt((c, plan) =>
            {
                var bronze = new Material(new(206, 142, 74), Grain.None, Gloss: 0.5f);
                foreach (var x in new[] { 1034f, 1106 })
                    plan.Bend(c, HotelMaterials.Plush, 4, (x, 27, 7.4f), (x, 94, 7.6f));
                // The disc is turned round an upright axis and so has to be tipped by 90 to face
                // the viewer. The hoops are given in the same tipped space and must be added while
                // face is open.
                using var face = plan.From(c, 1070, 170, 5.4f, nod: 90);
                c.Turned(bronze, "M0 0L9.3 0L9.3 -1.8L8.5 -1.8L8.1 -1C6.4 -1.2 4.8 -1.7 3.6 -2.2L2.9 -2.3C2.6 -3.4 1.4 -4 0 -4Z", 0.2f);
                foreach (var (radius, y) in new[] { (6.6f, -1.5f), (4.9f, -2) })
                    c.Hoop(bronze.Lit(-0.3f), y, radius, 0.22f);
            });
        });
        s.Apart("tank-think", p =>
        {
            foreach (var (x, y, size) in new[] { (540f, 392f, 15f), (590, 348, 23) })
                p.Ball(x, y, size, HotelMaterials.Enamel);
            using var cloud = Paths.Parse("M-34 26A20 20 0 0 1 -36 -13A24 24 0 0 1 8 -24A17 17 0 0 1 33 -9A18 18 0 0 1 34 26Z",
                740, 226, 3.1f, 2.8f);
            p.Form(cloud, HotelMaterials.Enamel, 7, 12);
            p.Engrave("game-icons:key", 700, 226, 92, new(176, 116, 40), 0, 2);
            p.Text("?", 800, 262, 110, new(122, 36, 44));
        });
    }

    /// <summary>Gold leaf around dark wood, with a rail for the gong and a hook for its stick.</summary>
    private static void Frame(Clay c, Elevation plan, SKRect pane)
    {
        // Each slab comes before the cut that opens it. The dark wood is 18 larger than the pane
        // on each side and would cover the opening again, hence the second cut.
        plan.Slab(c, ClayPlates.Gold.Lit(-0.14f), Whole.Shrink(-80), 0, 2.4f, 0.8f);
        plan.Slab(c, ClayPlates.Gold, pane, -1, 9, 0.8f, cut: true);
        plan.Slab(c, HotelMaterials.NightWood with { Carved = 1 }, pane.Shrink(-18), 0, 3.4f, 0.8f);
        plan.Slab(c, HotelMaterials.NightWood, pane, -1, 9, 0.8f, cut: true);
        for (var x = 70f; x < Whole.Right; x += 140)
            foreach (var y in new[] { 20f, 848 })
                c.Ball(ClayPlates.Gold.Lit(0.1f), plan.At(x, y, 2.4f), new Vector3(0.8f, 0.8f, 0.5f));
        plan.Bend(c, ClayPlates.Gold, 8, (1010, 24, 2), (1012, 24, 7), (1128, 24, 7), (1130, 24, 2));
        foreach (var x in new[] { 1010f, 1130 })
            plan.Disc(c, ClayPlates.Gold, x, 24, 17, 2, 3.4f);
        plan.Bend(c, ClayPlates.Gold, 5, (1222, 96, 2), (1222, 100, 4.4f), (1222, 90, 5));
        plan.Bend(c, HotelMaterials.Mahogany, 6, (1221, 94, 3.8f), (1220, 250, 3.8f));
        c.Ball(HotelMaterials.Plush, plan.At(1220, 262, 4), 2.1f);
    }
}
