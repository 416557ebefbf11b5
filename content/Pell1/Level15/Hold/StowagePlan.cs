using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Puzzle cargo = null!;

    /// <summary>A plan that lacks a crate. Behind it hang the rockets.</summary>
    private void AtStowagePlan()
    {
        var (far, openFar, thirdFar) = (hold.Part(HoldRoom.PlanShut), hold.Part(HoldRoom.PlanOpen).Hidden(), hold.Part(HoldRoom.ThirdRocket).Hidden());
        var barFar = hold.Part(HoldRoom.BarBeforeTheRockets).Hidden();
        var plan = ZoomShot(26, hold.Area("stowage plan", 800, 380, 250, 220), PlanView.Ground);
        plan.Area("three crates", 170, 60, 920, 740).Says(Line(30));
        var whole = plan.Group("plan with four crates").Hidden();
        whole.Part(PlanView.FourthCrate);
        var crates = whole.Area("four crates", 170, 60, 920, 740);
        StepsIn(11, plan).Drop(ToyCrate, PlanView.FourthCrate).Says(Line(30)).Sounds(InterfaceSounds.WoodKnock).Shows(whole);
        cargo = Puzzle(2, crates, CargoPlan.Ground, new CargoBoard()).Tips("Pell_L15_Hint_Crates", "Pell_L15_Hint_Crates_2");
        cargo.Says(cargo.Manager.OnPuzzleOpened, Line(33));
        cargo.Solved.Calls(script.OnPuzzle2BG3Completed);

        var rack = ZoomShot(22, hold.Area("rocket rack", 800, 380, 250, 220).Hidden(), RackView.Ground);
        var free = StepsIn(12, rack);
        rack.Area(RackView.OtherRockets).Says("Pell_L15_Rockets");
        var behindTheBar = rack.Area("rockets behind the bar", RackView.OtherRockets.Area).Says(Line(31));
        var rocket = rack.Collectable(Rocket, RackView.Rocket).AlsoTouchedAt(RackView.OtherRockets.Area).Hides(thirdFar).Hidden();
        var caught = rack.Part(RackView.RocketBehindTheBar);
        var bar = rack.Part(RackView.Bar);
        var door = rack.Part(RackView.Door);
        free.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.1f, clip => clip.Vanish(door, 0.2f, 0.9f)).Hides(plan, far).Shows(rack, openFar, thirdFar, barFar);
        free.Drop(SquareKey, RackView.Pin).Says(Line(31)).Sounds(HouseSounds.KeyInLock).Plays(1.2f, clip => clip.Shift(bar, 0, -170, 0.6f, 1.1f).Vanish(bar, 0.8f, 1.1f).Appear(rocket, 0.9f, 1.1f)).Hides(caught, barFar, behindTheBar);
    }
}

/// <summary>Three crates stand in their places. The fourth has gone to bed.</summary>
internal sealed class PlanView() : SmallSet(ShipLight.Hold, centimetre: 9.2f, above: 74, far: 300)
{
    private static readonly PlanView View = new();
    public static Painting Ground { get; } = View.Background("stowage-plan");
    public static Painting FourthCrate { get; } = View.Part("fourth-crate");

    protected override void Behind(Painter p) => p.BlurredAround(HoldRoom.Ground, 925, 490);

    protected override void Build(Set set)
    {
        set.Shape(CargoPlan.Board);
        foreach (var cargo in new[] { Cargo.Feathers, Cargo.Wool, Cargo.Pillows })
            Stand(cargo, (at, crate) => set.Put(crate, at.X, -0.4f, at.Z, 4));
        Stand(Cargo.Slippers, (at, crate) => set.Apart("fourth-crate", crate, at.X, -0.4f, at.Z, -6));
    }

    private static void Stand(Cargo cargo, Action<Vector3, Sculpture> put) => put(CargoPlan.Start(cargo), HoldThings.Crate(cargo));
}

/// <summary>Three rockets behind a bar, and a pin with four corners.</summary>
internal sealed class RackView() : HoldView(925, 490, centimetre: 11.6f, above: 3, far: 240)
{
    private static readonly RackView View = new();
    public static Painting Ground { get; } = View.Background("rocket-rack");
    public static Painting OtherRockets { get; } = View.Detail("other-rockets");
    public static Painting Rocket { get; } = View.Part("free-rocket");
    public static Painting RocketBehindTheBar { get; } = View.Part("rocket-behind-the-bar");
    public static Painting Bar { get; } = View.Part("bar-before-the-rockets");
    public static Painting Pin { get; } = View.Part("square-pin");
    public static Painting Door { get; } = View.Part("plan-before-the-rockets");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(HoldFurniture.Iron.Lit(-0.3f), new(0, 0, -14), new(100, 70, 3), 1);
            for (var i = 0; i < 9; i++)
                c.Block(Makings.Cloth(new(150, 62, 58)), new(i * 10.6f - 42.4f, 0, -12), new(10, 66, 2.4f), 1.1f);      // padded: they sleep, too
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(HoldFurniture.Green, new(side * 50, 0, -4), new(6, 76, 24), 1.4f);
                c.Block(HoldFurniture.Green, new(0, side * 35.4f, -4), new(106, 6, 24), 1.4f);
            }
            foreach (var x in new[] { -29f, 0, 29 })
                c.Block(HoldFurniture.Iron, new(x, 33, -8), new(20, 3, 12), 0.8f);                                             // each on a shelf of its own
        });
        set.Named("other-rockets", new(c =>
        {
            foreach (var x in new[] { -29f, 0 })
                using (c.At(x, 32, -4, turn: x * 0.4f, scale: 1.36f))
                    c.Put(HoldThings.Rocket);
        }), 0, 0, 0);
        set.Apart("rocket-behind-the-bar", HoldThings.Rocket, 29, 32, -4, turn: -10, scale: 1.36f);
        set.Apart("free-rocket", HoldThings.Rocket, 29, 32, -4, turn: -10, scale: 1.36f);
        set.Apart("bar-before-the-rockets", new(c =>
        {
            c.Block(Material.Steel, new(0, 4, 7), new(108, 8, 3.4f), 1.2f);
            c.Ball(HoldFurniture.Gold, new(44, 4, 9), new Vector3(6, 6, 2));
            c.Block(Material.Steel.Lit(0.2f), new(44, 4, 11.4f), new(4.4f, 4.4f, 4), 0.4f);
            c.Raise(Makings.Dark, "SHH", new(-40, 6.6f, 9), 7, 0.6f);
        }), 0, 0, 0);
        set.Apart("square-pin", new(c => c.Block(Material.Steel.Lit(0.2f), new(44, 4, 11.4f), new(14, 14, 4), 0.4f)), 0, 0, 0);
        set.Apart("plan-before-the-rockets", new(c =>
        {
            using var upright = c.At(0, 0, 12, nod: 90, scale: 1.1f);
            CargoPlan.Board(c);
            for (var i = 0; i < 4; i++)
            {
                var at = CargoPlan.Place((char)('a' + i));
                using (c.At(at.X, -0.4f, at.Z))
                    c.Put(HoldThings.Crate((Cargo)i));
            }
        }), 0, 0, 0);
    }
}
