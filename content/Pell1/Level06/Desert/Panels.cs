/*
 * Wires up five containers that open in close-up, and paints what is seen in them. Containers()
 * gives each a panel, a sequence of steps and a hidden collectable, which shows once the container
 * opens. Three go through Opens() and need the pliers, the marble box waits for its puzzle, and
 * the purse for a click. The pictures come from Panels, whose properties ask for parts by name and
 * whose Arrange() paints them under those same names.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void Containers()
    {
        // Opens() returns its step, so each refusal is chained to the step that waits for the
        // pliers. Here the wrong tools get one answer and the two oil items another.
        Opens(0, Canister, 12, Water, Panels.Canister, Panels.Water, 18)
            .Refuses("Pell_L6_GripAllRound", Spanner, Wrench).Refuses("Pell_L6_OnlyLime", Oil, OilTin);
        Opens(1, OilTin, 15, Oil, Panels.OilTin, Panels.Oil, 17).Refuses("Pell_L6_GripAllRound", Spanner, Wrench);
        // The roll stays in view round the spanner, so it alone passes a picture for the
        // surroundings.
        Opens(2, ToolRoll, 17, Spanner, Panels.Roll, Panels.Spanner, 16, Panels.RollOpen);

        var box = Container(3, MarbleBox, Panels.Ground);
        var rise = StepsIn(13, box);
        // The pieces are added from the bottom up: box, wrench, lid, and last the area for
        // playing.
        box.Part(Panels.Box);
        var wrench = Empties(MarbleBox, box.Collectable(Wrench, Panels.Wrench, uses: 2).Hidden());
        var lid = box.Part(Panels.PanelLid);
        // Two lids lie in the same place. This one has the marbles on their seats; the one below
        // has them in their cups and is what lifts off in the end.
        var asFound = box.Part(Panels.LidAsFound);
        var play = box.Area("marbles", 250, 50, 760, 760).Refuses("Pell_L6_OnlyMarbles");
        // This step needs no click. The lid with the marbles home fades while the wrench shows;
        // the picture as found is only hidden, or it would still cover the box.
        rise.Automatic().Says("Pell_L6_BelowMarbles").Sounds(HouseSounds.DrawerOpen)
            .Plays(0.7f, clip => clip.Show(wrench).Vanish(lid))
            .Hides(asFound);
        marbles = Puzzle(1, play, Panels.Ground, new MarblesHome())
            .Tips("Pell_L6_Hint_Marbles", "Pell_L6_Hint_Marbles_2", TipPages.Marbles).AsFound(asFound);
        marbles.Solved.Calls(script.BG2Puzzle1HasCompleted);
        marbles.Says(marbles.Rules<MarbleWheel>().SentBack, "Pell_L6_WrongCup");
        marbles.Manager.OnPuzzleHint.Calls(script.BG2PuzzleHintChange);
        // The puzzle must exist before this line, since the pictures are hung on its panel for
        // paid hints. They keep the order of MarblesHome.Tips, which is the order the script gets
        // them in.
        script.PuzzleImages = [.. MarblesHome.Tips.Select(picture => AddTip(marbles.Manager.PaidHintPanel!, picture))];
        // The play area goes when the script reports completion, not directly on Solved, so the
        // script stands between the puzzle and this.
        script.Puzzle1hasCompleted.Hides(play);

        var purse = Container(4, Purse, Panels.Ground);
        var unclasp = StepsIn(18, purse);
        var inside = purse.Part(Panels.PurseOpen).Hidden();
        var coin = Empties(Purse, purse.Collectable(Coin, Panels.Coin).Hidden());
        var shut = purse.Part(Panels.Purse);
        // The shut purse is itself the thing to click, and it vanishes in the same clip that
        // brings up the open one and the coin.
        unclasp.Click(shut).Says("Pell_L6_PurseShut").Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.5f, clip => clip.Vanish(shut).Appear(inside).Show(coin));
    }

    /// <summary>One of several pictures on the same page. The level's script shows them in turn.</summary>
    private SceneObject AddTip(SceneObject page, Painting picture)
    {
        // Each picture gets the same place on the page, so they would cover one another if they
        // didn't all start hidden.
        var image = page.Thing(Use(picture)).At(Side.Top, 0, 32, TipPage.Width, TipPage.Height).Object;
        image.Hide();
        return image;
    }

    /// <summary>Something tight that the pliers open.</summary>
    /// <param name="around">What is seen round the content, if that isn't the thing itself.</param>
    private Step Opens(int id, int container, int sequence, int content, Painting shut, Painting inside, int line,
        Painting? around = null)
    {
        var panel = Container(id, container, Panels.Ground);
        var open = StepsIn(sequence, panel);
        // Null if the content is seen alone; the step then has nothing more to show.
        var spread = around is null ? null : panel.Part(around).Hidden();
        var piece = Empties(container, panel.Collectable(content, inside).Hidden());
        var closed = panel.Part(shut);
        // The pliers count only when dropped on the area of the shut picture. That picture then
        // hides and the content shows, ready to be taken.
        var step = open.Drop(Pliers, shut.Area).Says(Line(line)).Sounds(HouseSounds.GearTurns).Hides(closed).Shows(piece);
        if (spread is not null)
            step.Shows(spread);
        return step;
    }
}

/// <summary>Things of the bar that hold something, large.</summary>
internal sealed class Panels : ItemPanel
{
    /// <summary>
    /// It must stay the first static member: static initializers run in the order of the text, and
    /// the paintings below all call it.
    /// </summary>
    private static readonly Panels View = new();
    public static Painting Ground { get; } = View.Background("counter");
    public static Painting Canister { get; } = View.Part("panel-canister");
    public static Painting Water { get; } = View.Part("panel-water");
    public static Painting OilTin { get; } = View.Part("panel-oil-tin");
    public static Painting Oil { get; } = View.Part("panel-oil");
    public static Painting Roll { get; } = View.Part("panel-roll");
    public static Painting RollOpen { get; } = View.Part("panel-roll-open");
    public static Painting Spanner { get; } = View.Part("panel-spanner");
    public static Painting Box { get; } = View.Part("panel-box");
    public static Painting Wrench { get; } = View.Part("panel-wrench");
    public static Painting PanelLid { get; } = View.Part("panel-lid");
    /// <summary>No marble is in its cup.</summary>
    public static Painting LidAsFound { get; } = View.Part("panel-lid-as-found");
    public static Painting Purse { get; } = View.Part("panel-purse");
    public static Painting PurseOpen { get; } = View.Part("panel-purse-open");
    public static Painting Coin { get; } = View.Part("panel-coin");

    /// <summary>A board across two drums, with what the Driver always has at hand.</summary>
    protected override void Table(Painter p)
    {
        p.Planks(Whole, new Material(new(176, 126, 92), Grain.Wood, 1, 0.8f), 172, length: 4000);
        p.Hollow(Whole, 90, strength: 0.5f);
        p.Put(new Prop(Finds.Sunglasses) { Turn = 18 }, 1130, 180, 92, Footing.Lying);
        p.Put(new Prop(Finds.NutAndBolt) { Turn = 30 }, 120, 800, 110, Footing.Lying);
        p.Put(new Prop(Finds.TreasureMap) { Turn = -12 }, 110, 260, 170, Footing.Lying);
    }

    /// <summary>
    /// A name here must match the one given to View.Part above. Each part is painted apart from the
    /// table, so that it can be shown and hidden by itself.
    /// </summary>
    protected override void Arrange(Scenery s)
    {
        // Shut and open share place and size, so nothing jumps when one picture replaces the
        // other. The same holds for the oil tin.
        s.Apart("panel-canister", p => p.Put(new Prop(DesertThings.Canister(false)), 630, 770, 640, Footing.Lying));
        s.Apart("panel-water", p => p.Put(new Prop(DesertThings.Canister(true)), 630, 770, 640, Footing.Lying));
        s.Apart("panel-oil-tin", p => p.Put(new Prop(DesertThings.OilTin(false)), 630, 790, 700, Footing.Lying));
        s.Apart("panel-oil", p => p.Put(new Prop(DesertThings.OilTin(true)), 630, 790, 700, Footing.Lying));
        s.Apart("panel-roll", p => p.Put(new Prop(DesertThings.ToolRoll), 630, 620, 400, Footing.Lying));
        s.Apart("panel-roll-open", p =>
        {
            // PutAt takes a scale for the sculpture's own units, not a size for the whole: the
            // canvas is 80 wide, which at 12.6 makes about 1008.
            p.PutAt(OpenRoll, 630, 650, 12.6f, Footing.Lying);
        });
        s.Apart("panel-spanner", p => p.Put(new Prop(Finds.Spanner) { Turn = 8 }, 628, 660, 400, Footing.Lying));
        s.Apart("panel-box", p =>
        {
            // The box is centred on 630, 430, as is the disc in Lid(), so the lid covers it. Radii
            // of 366 and 322 leave a rim of 44.
            using var box = Paths.Circle(630, 430, 366);
            p.Form(box, Material.Oak, 12, 24);
            using var inside = Paths.Circle(630, 430, 322);
            p.Shape(inside, Material.Velvet.Of(new(44, 92, 84)));
            p.Hollow(inside, 50);
        });
        s.Apart("panel-wrench", p => p.Put(new Prop(DesertThings.Wrench) { Turn = 18 }, 630, 680, 500, Footing.Lying));
        s.Apart("panel-lid", p => Lid(p, areHome: true));
        s.Apart("panel-lid-as-found", p => Lid(p, areHome: false));
        s.Apart("panel-purse", p => p.Put(new Prop(DesertThings.Purse), 630, 770, 640, Footing.Lying));
        s.Apart("panel-purse-open", p =>
        {
            p.PutAt(OpenPurse, 630, 770, 12.2f, Footing.Lying);
            // She carries no photo of anybody else.
            using (p.At(330, 320, -8))
            {
                // The paper is 300 by 230 and the picture 260 by 170. That leaves a margin of 20
                // at the sides and the top, and 40 below.
                p.Form(Paths.Rect(-150, -210, 300, 230), Material.Parchment.Lit(0.4f), 4);
                p.Blend(Paths.Rect(-130, -190, 260, 170), new(150, 196, 212), new(236, 204, 150), new(222, 176, 116));
                p.PutAt(DesertCars.Parked, 0, -30, 1.7f, Footing.Free);
            }
            p.Form(Paths.Rect(270, 306, 110, 26), Material.Brass, 9);
        });
        s.Apart("panel-coin", p => p.Put(new Prop(DesertThings.Coin), 760, 520, 190, Footing.Lying));
    }

    /// <summary>Somebody's whole workshop, but for the spanner.</summary>
    private static Sculpture OpenRoll { get; } = new Sculpture(c =>
    {
        Material canvas = DesertThings.Canvas, thread = Makings.Cloth(new(226, 190, 130));
        c.Block(canvas, new(0, -17, -2), new(80, 36, 2.4f), 2);
        foreach (var side in new[] { -1, 1 })
            c.Rod(canvas.Lit(-0.08f), 2.6f, 2.6f, 0, new(side * 40.4f, -34, -1), new(side * 40.4f, 0, -1));
        // The remainder keeps the sign of x, so only the hammer leans: -21 % 4 is -1, while -32,
        // 20 and 32 give 0.
        foreach (var (thing, x, size) in new[] { (Finds.Screwdriver, -32f, 1f), (Finds.Hammer, -21, 0.9f),
            (Finds.Pencil, 20, 0.8f), (Finds.Chisel, 32, 0.8f) })
            using (c.At(x, -5, 1.4f, 0, 0, x % 4, size))
                c.Put(thing);
        // Seven pockets, 10.8 apart, run from -32.4 to 32.4. The tools stand at the outer two on
        // each side, which leaves the middle three free for the spanner.
        for (var i = 0; i < 7; i++)
        {
            c.Block(canvas.Lit(i % 2 * 0.06f + 0.04f), new(-32.4f + i * 10.8f, -7, 3), new(10, 13, 3), 1.3f);
            c.Stitches(thread, 6, new(-37.4f + i * 10.8f, -13, 4.4f), new(-37.4f + i * 10.8f, -1, 4.4f), 0.22f);
        }
        c.Stitches(thread, 30, new(-38, -33, -0.4f), new(38, -33, -0.4f), 0.22f);
    }).Seen(0, 4);

    private static Sculpture OpenPurse { get; } = new Sculpture(c =>
    {
        Material felt = Makings.Cloth(new(190, 44, 50)), lining = Makings.Cloth(new(84, 34, 58));
        c.Ball(felt, new(0, -18, 0), new Vector3(42, 22, 15));
        c.Block(felt, new(0, -32, 0), new(62, 12, 18), 4, join: 5);
        // This ball takes felt away to make the mouth, so it has to follow the felt. The lining at
        // the bottom comes after it, or the cut would reach into that too.
        c.Ball(lining, new(0, -38, 0), new Vector3(30, 16, 9), cut: true);
        c.Ball(lining, new(0, -22, -1), new Vector3(28, 8, 7));
        foreach (var side in new[] { -1, 1 })
        {
            // Both halves of the clasp meet at x -33 and 33 and bow out to 12 on their own side,
            // which holds the mouth open.
            c.Bend(Material.Brass, 1.5f, 1.5f, 0, new(-33, -36, 0), new(-26, -38, side * 9.6f), new(0, -39, side * 12),
                new(26, -38, side * 9.6f), new(33, -36, 0));
            c.Ball(Material.Brass.Lit(0.1f), new(side * 3, -41, side * 12), 3);
        }
    }).Seen(0, 26);

    /// <summary>Each marble on its seat, or in its cup.</summary>
    private static void Lid(Painter p, bool areHome)
    {
        p.Copy(MarblesHome.Plate, 0, 0, 1);
        p.Copy(MarblesHome.Disc, 630 - MarblesHome.Disc.Width / 2f, 430 - MarblesHome.Disc.Height / 2f, 1);
        // The index joins two lists: way i belongs to the marble Glass[i], so Ways and Glass must
        // keep the same order.
        foreach (var (i, way) in MarblesHome.Ways.Index())
        {
            var (place, marble) = (areHome ? MarblesHome.CupAt(way.Cup) : MarblesHome.SeatAt(way.Seat), MarblesHome.Glass[i]);
            // Copy places a picture by its upper left corner, so half its size is taken off to
            // centre the marble.
            p.Copy(marble, place.X - marble.Width / 2f, place.Y - marble.Height / 2f, 1);
        }
    }
}
