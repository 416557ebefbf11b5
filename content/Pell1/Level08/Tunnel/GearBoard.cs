/*
 * Builds a sliding puzzle of two fields with four places each, joined by a gear that carries a
 * tile across in its cup. The paintings draw the plate, the gear and the tiles, and Arrange sets
 * them out and hands the numbers to GearCase, CaseGear, Stop and Walker. An index into Places is
 * what ties it together: Ways, Cup, Nest, Pond and the homes and answers of the tiles are such
 * indexes, so a change in the order of Places touches them all.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>The lid of a suitcase: the swallow sits in the pond, the fish lies in the nest, and only a gear leads
/// across.</summary>
public sealed class GearBoard : PuzzleDesign
{
    /// <summary>
    /// Tile is a size; the other three are indexes into Places: the cup at 460, 430, the nest at
    /// 970, 90 and the pond at 290, 770.
    /// </summary>
    private const int Tile = 150, Cup = 8, Nest = 5, Pond = 2;

    private static readonly SKPoint Middle = new(630, 430);

    /// <summary>The pond's field, the nest's field, and the cup of the gear.</summary>
    private static readonly SKPoint[] Places =
        [new(290, 600), new(460, 600), new(290, 770), new(460, 770), new(800, 90), new(970, 90), new(800, 260),
            new(970, 260), new(460, 430)];

    /// <summary>
    /// The sides of the two squares, each written once, as Arrange adds the way back. Cup is in
    /// none of them: it is reached by way of the gear, through First and Second.
    /// </summary>
    private static readonly (int From, int To)[] Ways = [(0, 1), (0, 2), (1, 3), (2, 3), (4, 5), (4, 6), (5, 7), (6, 7)];

    /// <summary>Larger than a tile, so that one sees at once where it is.</summary>
    private static readonly Sculpture Water = new Sculpture(c =>
    {
        c.Ball(Makings.Glass(new(70, 150, 176)), default, new Vector3(10.4f, 1, 10.4f));
        for (var i = 0; i < 17; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 17);
            // Seventeen stones around the full circle. i * 5 % 4 is worked out from left to right
            // and gives 0, 1, 2, 3 over and over, so neighbours differ in shade, while the width
            // goes in threes.
            c.Ball(Slate.Lit(i * 5 % 4 * 0.08f), new(sin * 10.6f, 0, cos * 10.6f), new Vector3(1.9f + i % 3 * 0.3f, 1.6f, 1.5f));
        }
        foreach (var (x, z) in new[] { (-3f, 2f), (4, -3) })
            c.Ball(Makings.Glaze(new(104, 150, 80)), new(x, -1, z), new Vector3(2.6f, 0.3f, 2.4f));
        c.Blossom(new(Petal, Grain.Paper), Makings.Glaze(Honey), new(-3, -1.6f, 2), 2, 6, 0, -80);
    }).Seen(0, 74);

    private static readonly Sculpture Straw = new Sculpture(c =>
    {
        var dice = new Dice(new SKRect(0, 0, 20, 20));
        c.Ball(Hemp.Lit(-0.6f), default, new Vector3(9, 1, 9));
        for (var i = 0; i < 110; i++)
        {
            // Steps of 2.4 radians come close to the golden angle, so the straws spread around the
            // ring without lining up.
            var (turn, far, high) = (i * 2.4f, dice.Between(7, 10.6f), dice.Between(0.6f, 3.6f));
            // A point of this straw, more radians further along the ring, at the straw's own
            // distance and height. The three points below thus bend it around the nest instead of
            // across it.
            Vector3 At(float more) => new(MathF.Sin(turn + more) * far, -high, MathF.Cos(turn + more) * far);
            c.Bend(Hemp.Lit(dice.Between(-0.34f, 0.14f)), 0.34f, 0.2f, 0, At(-0.4f), At(0), At(dice.Between(0.3f, 0.5f)));
        }
        foreach (var (x, z) in new[] { (-2.4f, 1f), (2.4f, 1.6f), (0.2f, -2.6f) })
            c.Ball(Makings.Glaze(new(196, 214, 214)), new(x, -2, z), new Vector3(1.9f, 1.7f, 2.5f));
    }).Seen(0, 74);

    private static readonly Material Feathers = Makings.Glaze(new(58, 82, 150));

    internal static readonly Painting Plate = BoardPlate.Of("gear-board-plate", GardenLight.Tunnel, p =>
    {
        var (lid, leather) = (new Material(new(214, 176, 124), Grain.Leather, 1, 0.3f), Material.Leather.Of(new(176, 96, 62)));
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, leather, new(140, -6, 1120, 866), 22, lid);
            // The two fields have to frame Places: the tiles at 0 to 3 reach from x 215 to 535,
            // inside 196 to 554.
            foreach (var (field, paint) in new[] { (new SKRect(196, 506, 554, 850), new SKColor(70, 132, 156)), (new(706, 10, 1064, 354), new(126, 150, 92)) })
            {
                plan.Slab(c, leather, field, 1, 3.2f, 1);
                plan.Slab(c, Makings.Glaze(paint), field.Shrink(13), 2, 9, 0.8f, cut: true);
            }
            // The way of the cup, and beside the gear its two seats.
            plan.Disc(c, Material.Brass, Middle.X, Middle.Y, 190, 1, 2.2f, 0.3f);
            plan.Disc(c, lid.Lit(-0.2f), Middle.X, Middle.Y, 152, 1.7f, 9, 0.3f, cut: true);
            // Both seats are 170 from Middle, a quarter turn apart. The cup in the first is 170
            // above place 1, and in the second 170 to the left of place 6.
            foreach (var seat in new[] { Places[Cup], new SKPoint(630, 260) })
                plan.Disc(c, leather.Lit(-0.4f), seat.X, seat.Y, 84, 1.4f, 2.5f, 0.3f);
            // Those who know their way.
            foreach (var (x, y, size) in new[] { (250f, 330f, 62f), (330, 226, 76), (436, 132, 90), (572, 74, 104) })
                plan.Swallow(c, Feathers, x, y, size, 1.8f, roll: 88);
            // AFish looks to the left, and the roll of -34 tips it downwards, so these fish head
            // for the pond as the swallows opposite head for the nest.
            foreach (var (x, y, size) in new[] { (1030f, 470f, 0.5f), (980, 590, 0.62f), (880, 700, 0.76f), (732, 776, 0.9f) })
                using (plan.From(c, x, y, 2, roll: -34))
                    AFish(c, size);
            // Who belongs where: the signs stand beside the two places, which the tiles cover at first.
            foreach (var (sign, goal) in new[] { (new SKRect(1074, 24, 1244, 156), Places[Nest]), (new(16, 704, 186, 836), Places[Pond]) })
            {
                plan.Slab(c, Makings.Glaze(new(255, 242, 208)), sign, 2, 4.6f, 0.9f);
                // Which side the goal is on. For the nest 970 - 1159 gives -1, so the arrow sits
                // at 1103 and is rolled by 180 to point left; for the pond 290 - 101 gives 1, and
                // it sits at 157 pointing right.
                var way = MathF.Sign(goal.X - sign.MidX);
                plan.Arrow(c, Makings.Glaze(new(206, 66, 58)), sign.MidX + way * 56, goal.Y, 44, 9, 4.7f, roll: way < 0 ? 180 : 0);
            }
            plan.Swallow(c, Feathers, 1184, Places[Nest].Y, 88, 4.8f);
            using (plan.From(c, 76, Places[Pond].Y, 4.8f))
                AFish(c, 0.8f);
        });
        // Water and straw lie exactly on the two goals, so the tiles that start there hide them
        // until they are moved.
        p.PutAt(Water, Places[Pond].X, Places[Pond].Y, 8.6f, Footing.Free);
        p.PutAt(Straw, Places[Nest].X, Places[Nest].Y, 8.4f, Footing.Free);
    });

    /// <summary>It swims to the left, and is 10 long.</summary>
    private static void AFish(Clay c, float scale)
    {
        // Stays open to the end of the method, so the whole fish is scaled. Place and roll come
        // from the caller.
        using var there = c.At(0, 0, 0, scale: scale);
        var skin = Makings.Glaze(new(240, 112, 58));
        c.Cut(skin.Lit(0.12f), "M2.6 0L5.6 -2.8L4.9 0L5.6 2.8Z", 0.8f, 0.3f);
        c.Cut(skin.Lit(0.12f), "M-1.4 -2.2L1.6 -4L2 -1.4Z", 0.8f, 0.3f);
        c.Ball(skin, new(-0.9f, 0, 0.2f), new Vector3(4.1f, 2.7f, 1.3f));
        c.Bend(skin.Lit(-0.24f), 0.2f, 0.2f, 0, new(-2.4f, -1.7f, 1.2f), new(-1.6f, 0, 1.6f), new(-2.4f, 1.7f, 1.2f));
        c.Ball(Makings.White, new(-3.2f, -0.6f, 1.1f), 0.62f);
        c.Ball(Makings.Dark, new(-3.4f, -0.6f, 1.6f), 0.34f);
    }

    private static readonly Painting Gear = Cutout.Piece("gear-board-gear", 520, 520, p =>
    {
        // The shadow's middle is 168 to the left of the axle at 260, and the cup is modelled at
        // -17, so one unit is about 10 pixels. That has to agree with the gear's Arm.
        using (var shadow = Paths.Circle(92, 266, 86))
            p.Shadow(shadow, 9, 0.6f);
        p.Sculpt(260, 260, (c, _) =>
        {
            var steel = Makings.Glaze(new(150, 178, 204));
            c.Block(steel.Lit(-0.1f), new(-6, 0, 0), new(8, 7.4f, 1.6f), 0.6f);
            c.Cut(steel, Makings.Cog(14, 9, 11, 0.2f), 2.4f, 0.4f);
            using (c.At(0, 0, 1, nod: 90))
                c.Turned(Material.Brass, "M0 0L3.6 0L3 -1.4L0 -1.8Z", 0.4f);
            using (c.At(-17, 0, 0, nod: 90))
            {
                c.Turned(steel.Lit(0.1f), "M0 1L8.5 1L8.5 -1.4L0 -1.4Z", 0.5f);
                c.Turned(Material.Leather.Of(new(156, 84, 58)), "M0 -0.4L7.6 -0.4L7.6 -9L0 -9Z", 0.3f, cut: true);
            }
        });
    }, brightness: 0.97f);

    private static readonly Painting Goal = Cutout.Piece("gear-board-goal", Tile, Tile, p =>
    {
        using var edge = Paths.Box(new SKRect(18, 18, Tile - 18, Tile - 18), 18);
        p.Line(edge, new(255, 226, 140), 6);
        p.Shining(edge);
    }, brightness: 1);

    private static readonly Painting Light = Knobs.Halo("gear-board-light", 150, new(255, 214, 120));

    protected override void Arrange()
    {
        Put(Plate);
        // First and Second are the places beside the cup's two seats, 1 in the pond's field and 6
        // in the nest's.
        var board = Field.Add<GearCase>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_8.GearBoardSolved,
            Audio(InterfaceSounds.WoodKnock, HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        (board.Cup, board.First, board.Second) = (Cup, 1, 6);
        var gear = Put("gear", Gear, Middle).Object.Add<CaseGear>();
        // From Middle to the cup: 630 - 170 is 460, the x of Places[Cup]. A quarter turn to the
        // right brings it to 630, 260, the second seat.
        gear.Arm = new(-170, 0);
        // Only the middle 220 of the 520 wide picture takes hold of the gear, which leaves most of
        // the cup free for the tile in it.
        Grip(gear.Object, new SKRectI(150, 150, 370, 370));
        // The list keeps the order of Places, so that its indexes fit. ToList is needed: without
        // it each pass would run Select again and make new stops.
        var nodes = Places.Select((place, i) => Touchable($"place {i}", place, Tile, Tile).Add<Stop>()).ToList();
        // A stop lights up with the frame Goal. The halo called Light goes to the tiles further
        // down.
        foreach (var node in nodes)
            node.Light = Unlit("light", Goal, new(Tile / 2f, Tile / 2f), node.Object);
        foreach (var (from, to) in Ways)
        {
            nodes[from].Ways.Add(to);
            nodes[to].Ways.Add(from);
        }
        // Name, start and answer. Swallow and fish have to change places, from 2 to 5 and from 5
        // to 2. The name also chooses the picture in TileOf, and its beginning "tile" sets
        // StandsAnywhere, so renaming one changes how it behaves.
        foreach (var (name, home, answer) in new[] { ("swallow", Pond, Nest), ("fish", Nest, Pond),
            ("tile 0", 0, 0), ("tile 7", 7, 4) })
        {
            var tile = Put(name, TileOf(name), Places[home], takesHits: true).Object.Add<Walker>();
            (tile.Home, tile.Answer, tile.StandsAnywhere) = (home, answer, name.StartsWith("tile", StringComparison.Ordinal));
            Glows(tile, Light);
        }
    }

    private static Painting TileOf(string name) => Cutout.Piece($"gear-board-{name.Replace(' ', '-')}", Tile, Tile, p =>
    {
        // 132 square and a little up from the middle, which leaves more room for the shadow below.
        // At 10 pixels a unit it fits the block of 13.2.
        var tile = new SKRect(8, 6, Tile - 10, Tile - 12);
        p.Shadow(tile, 7, 0.7f, 18);
        p.Sculpt(tile.MidX, tile.MidY, (c, _) =>
        {
            c.Block(Makings.Glaze(name switch { "swallow" => new(255, 236, 190), "fish" => new(150, 216, 236), _ => new(186, 104, 68) }), default, new(13.2f, 13.2f, 2.4f), 1.1f);
            if (name == "swallow")
                using (c.At(0, 0, 1.4f, roll: 38, scale: 0.116f))
                {
                    // The outline has a much larger measure than the tile, hence the scale of
                    // 0.116, and the red spot after it is placed in that same measure.
                    c.Cut(Feathers, Engraving.SwallowOutline, 12, 4);
                    c.Ball(Makings.Glaze(new(222, 92, 70)), new(0, -22, 4), new Vector3(5, 7, 4));
                }
            else if (name == "fish")
                using (c.At(0, 0, 1.2f))
                    AFish(c, 1.02f);
            else
                foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                    c.Ball(Material.Brass, new(x * 4.4f, y * 4.4f, 1.2f), new Vector3(0.8f, 0.8f, 0.5f));
        });
    }, brightness: 0.97f);
}
