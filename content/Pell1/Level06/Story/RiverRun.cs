/*
 * Sets up a close-up where a boat is steered between falling rocks. The static paintings and
 * sculptures hold only the looks; Arrange puts them into the field and hands the objects to the
 * GOO component that it adds first, and nothing here moves them afterwards. Ripples, rocks, the
 * calm view and the boat share one clipped area, while the two arrows lie outside it. Rock draws
 * the three rock pictures, and LightOnWater draws the lamp's reflection for both Calm and River.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_06.MiniGame_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>The boat from behind, between falling rocks. A green lamp shines at the end.</summary>
public sealed class RiverRun : MiniGameDesign
{
    private const int BoatSize = 240, RockSize = 230;

    private static readonly SKColor Cliff = new(104, 78, 144);

    /// <summary>
    /// The offset grows with almost half of each tower's width, so the inner faces stay nearly in
    /// line: about 182 from the middle for i = 0 (236.6 - 55) and 190 for i = 6 (365 - 175).
    /// Distance alone makes the channel look narrower.
    /// </summary>
    private static Sculpture Walls { get; } = new(c =>
    {
        foreach (var (i, z) in new[] { -10f, -110, -230, -390, -620, -980, -1600 }.Index())
            foreach (var side in new[] { -1, 1 })
            {
                var wide = 110 + i * 40f;
                c.Tower(Cliff.Mix(new(224, 150, 146), i * 0.12f), new(side * (186 + i * 3 + wide * 0.46f), 8, z),
                    new(wide, 226 + i * 54, wide * 0.8f),
                    i * 2 + side + 90, 0.8f, worn: 0.7f);
            }
    });

    private static Sculpture NightBanks { get; } = new Sculpture(c =>
    {
        // The f in the first tuple makes the whole array float; the whole numbers in the others
        // are converted to it.
        foreach (var (i, (x, wide, high)) in new[] { (-140f, 60f, 92f), (-104, 34, 58), (-78, 26, 26), (142, 60, 88),
            (104, 36, 50), (76, 24, 22) }.Index())
            c.Tower(new SKColor(50, 48, 100).Lit(i % 3 * 0.05f), new(x, 4, i % 2 * 8), new(wide, high, 30), i + 120, 0.66f, 0.5f);
    }).Seen(0, 3);

    private static readonly Painting Boat = Cutout.Piece("river-boat", BoatSize, BoatSize, p =>
    {
        // The wake comes first so that the hull lies over it.
        using (var wake = Paths.Parse("M60 150C20 190 10 220 4 236L236 236C230 220 220 190 180 150Z"))
            p.SoftFill(wake, new SKColor(214, 236, 240).Fade(0.5f), 9);
        p.Put(RiverBoat.UnderWay.Seen(90, 38), 120, 238, 234, Footing.Free);
    }, brightness: 1);

    /// <summary>
    /// Arrange picks from these by remainder, so the six rocks show each picture twice.
    /// </summary>
    private static readonly Painting[] Rocks =
    [
        Rock("round-rock", false),
        Rock("slab-rock", false),
        Rock("lizard-rock", true),
    ];

    private static readonly Painting Ripple = Cutout.Piece("river-ripple", 1200, 60, p =>
    {
        // Seven arcs, each 100 wide and 160 apart, run from x = 60 to 1120 and so stay inside the
        // 1200 of the picture.
        for (var i = 0; i < 7; i++)
            p.Line(Paths.Parse($"M{60 + i * 160} {30 + i % 2 * 12}q50 -16 100 0"), new SKColor(190, 226, 226).Fade(0.5f), 6);
    }, brightness: 1);

    /// <summary>Foam along the hull, and drops that fly up on both sides.</summary>
    private static readonly Painting Splash = Cutout.Piece("river-splash", 360, 300, p =>
    {
        SKColor water = new(206, 236, 242);
        var dice = p.Dice(new SKRect(0, 0, 360, 300));
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 7; i++)
                using (var foam = Paths.Circle(180 + side * (62 + i % 3 * 15 + dice.Between(-4, 4)), 232 - i * 17, 25 - i * 1.8f))
                    p.SoftFill(foam, water.Lit(dice.Between(0, 0.4f)).Fade(0.62f), 6);
            for (var i = 0; i < 15; i++)
            {
                // One throw sets both distance and height, so the drops form an arc: the lift is 0
                // at the hull, 108 at about far = 0.6 and 56 at far = 1. The largest possible drop
                // shrinks from 9 to 6 on the way out.
                var far = dice.Between(0, 1);
                using var drop = Paths.Circle(180 + side * (70 + far * 88),
                    176 - MathF.Sin(far * 2.6f) * 108 + dice.Between(-26, 26), dice.Between(3, 9 - far * 3));
                p.Fill(drop, water.Lit(0.3f).Fade(0.85f));
            }
        }
    }, brightness: 1);

    private static readonly Painting Calm = BoardPlate.Of("river-calm", DesertLight.Dusk, p =>
    {
        // The water line. The sky is painted 20 past it and the banks stand 6 below it; the sea
        // comes after both and covers their lower edges.
        var water = 330f;
        p.Blend(new SKRect(0, 0, 1260, water + 20), new(16, 18, 52), new(30, 34, 82), new(52, 66, 112));
        p.Stars(new SKRect(0, 0, 1260, 240), 60, p.Dice(new SKRect(0, 0, 1260, 240)));
        p.PutAt(NightBanks, 630, water + 6, 4, Footing.Free);
        p.FeltSea(new SKRect(-20, water, 1280, 870), new(44, 70, 108), new(12, 24, 56), 7);
        // White steps, a white post, a green lamp.
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(540 - i * 8, 296 + i * 11, 180 + i * 16, 12), DesertThings.Enamel(new(214, 222, 232)), 2);
        p.PutAt(LandingRoom.LampPost, 705, 300, 1.6f, Footing.Free);
        p.Later(q =>
        {
            q.Glow(705, 112, 250, new(40, 224, 124), 0.75f);
            q.Glow(705, 112, 26, new(214, 255, 224));
            LightOnWater(q, new(705, water + 26), 40);
        });
    });

    /// <summary>A narrow river that runs towards a green light.</summary>
    internal static Painting River { get; } = BoardPlate.Of("river-run", DesertLight.Dusk, p =>
    {
        // The sky reaches down to 240 and the sea begins at 188, so no bare strip can show between
        // them.
        p.Blend(new SKRect(0, 0, 1260, 240), new(50, 46, 104), new(128, 96, 150), new(220, 160, 140));
        p.FeltSea(new SKRect(-20, 188, 1280, 870), new(132, 108, 176), new(24, 62, 104), 12);
        p.PutAt(Walls.SeenFrom(new(0, -167, 260), 0), 630, 860, 4, Footing.Free);
        p.Later(q =>
        {
            q.Glow(630, 170, 150, new(50, 230, 120), 0.8f);
            q.Glow(630, 170, 22, new(210, 255, 220));
            LightOnWater(q, new(630, 196), 0);
        });
    });

    /// <summary>It is broken, and wider where it is near.</summary>
    private static void LightOnWater(Painter q, SKPoint from, float aside)
    {
        // Squaring near crowds the strokes together at the far end. From y = 196, i = 10 gives
        // near = 0.4 and y = 196 + 0.16 * 630 = 296.8, and the last stroke lies at 826. Meanwhile
        // the strokes grow longer, thicker and fainter, and drift left by aside in all. The start
        // must lie above 826, or the path would run upwards.
        var dice = q.Dice(new SKRect(from.X, from.Y, from.X + 150, 860));
        for (var i = 0; i < 26; i++)
        {
            var near = i / 25f;
            var (x, y, half) = (from.X - near * aside + dice.Between(-1, 1) * (4 + near * 30), from.Y + near * near * (826 - from.Y), (12 + near * 92) * dice.Between(0.6f, 1));
            q.Line(x - half, y, x + half, y, new SKColor(120, 244, 170).Fade(0.55f - near * 0.4f), 3 + near * 8);
        }
    }

    /// <summary>Some of the way is kept.</summary>
    protected override string Again => "Loading_Again";

    protected override void Arrange()
    {
        // The component comes first because each later step stores something in it.
        var game = Field.Add<GOO>();
        game.River = Touchable("water", new(630, 430), CloseUp.Width, CloseUp.Height);
        game.River.Add<Water>().Game = game;
        var river = Field.Area("river", SKRectI.Create(CloseUp.Width, CloseUp.Height));
        river.Add<ClipArea>();
        for (var i = 0; i < 6; i++)
            game.Ripples.Add(Put($"ripple {i}", Ripple, new(630, 430), on: river).Object);
        (game.AudioManager, game.WinSound) =
            (Audio(DesertSounds.Splash, InterfaceSounds.SmallClick, DesertSounds.Oar), Use(InterfaceSounds.Hint));
        // They begin where the river is narrow, and stay on the water all the way. Near the boat no gap between two ways is safe
        // for good.
        foreach (var (x, angle) in new[] { (-36f, -32.3f), (-18, -17.6f), (0, 0), (18, 17.6f), (36, 32.3f) })
        {
            // Measured from the vertical, the angles have tangents of about 0.32 and 0.63, in step
            // with the offsets 18 and 36. So the five ways fan out from one point near y = 123,
            // and at the boat's height of 756 they are about 200 apart. Change an offset and its
            // angle together.
            var place = Spot($"rocks at {x}", new(630 + x, 180));
            place.LocalAngle = angle;
            game.SpwanPoints.Add(place);
        }
        for (var i = 0; i < 6; i++)
            game.Rocks.Add(Put($"rock {i}", Rocks[i % Rocks.Length], new(630, 200), on: river).Object.Add<Rock>());
        // Put after the ripples and rocks but before the boat, so the boat is the later sibling of
        // the two.
        game.Calm = Unlit("calm", Calm, new(630, 430), river);
        var hull = Put("boat", Boat, new(630, 756), on: river);
        (game.Hero, game.Boat) = (hull, hull.Object.Add<Boat>());
        game.Boat.Landing = Local(new(630, 392));
        // A child of the hull, so it goes wherever the boat goes. Its picture is 360 wide against
        // the boat's 240 and reaches 60 past it on both sides.
        game.Splash = Unlit("splash", Splash, new(BoatSize / 2f, BoatSize / 2f - 20), hull.Object);
        // The same sign places the arrow at x = 100 or 1160, turns its picture and becomes its
        // buttonV, so the three cannot disagree.
        foreach (var (name, side) in new[] { ("left", -1), ("right", 1) })
        {
            var arrow =
                Put($"{name} arrow", Knobs.Arrow($"river-{name}", 130, side * 90), new(630 + side * 530, 756), takesHits: true)
                .Object.Add<Button>();
            (arrow.Game, arrow.buttonV) = (game, side);
        }
    }

    private static Painting Rock(string name, bool hasLizard) => Cutout.Piece(name, RockSize + 60, RockSize, p =>
    {
        // Half of the 60 added to the width, so a drawing laid out for RockSize keeps equal room
        // on both sides.
        using var middle = p.At(30, 0);
        using (var foam = Paths.Oval(new SKRect(16, 150, 214, 220)))
            p.SoftFill(foam, new SKColor(220, 238, 240).Fade(0.7f), 8);
        p.Put(new Sculpture(c =>
        {
            // The length of the name shapes the stone: round-rock gives 10, slab-rock 9 and
            // lizard-rock 11, hence heights of 17, 15 and 19, and the smaller stone on the right
            // only for round-rock. Renaming a rock therefore changes its form.
            var (stone, number) = (new SKColor(168, 120, 146), name.Length);
            c.Tower(stone, new(0, 2, 0), new(30, 15 + number % 3 * 2, 22), number, 0.62f, 0.8f);
            c.Tower(stone.Lit(-0.08f), new(number % 2 == 0 ? 11 : -11, 2, 5), new(17, 9, 14), number + 4, 0.7f, 0.8f);
            if (hasLizard)
                using (c.At(3, -17, 2, 20, 0, 4, 0.8f))
                    c.Put(DesertThings.Lizard);
        }).Seen(0, 24), 118, 196, hasLizard ? 176 : 160, Footing.Free);
    }, brightness: 1);
}
