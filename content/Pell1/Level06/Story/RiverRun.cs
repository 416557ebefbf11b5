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

    private static readonly Painting Boat = Cutout.Of("river-boat", BoatSize, BoatSize, p =>
    {
        using (var wake = Paths.Parse("M60 150C20 190 10 220 4 236L236 236C230 220 220 190 180 150Z"))
            p.SoftFill(wake, new SKColor(214, 236, 240).Fade(0.5f), 9);
        p.Put(Machines.DriversBoat.Seen(90, 38), 120, 238, 234, Footing.Free);
    }, brightness: 1);

    private static readonly Painting[] Rocks =
    [
        Rock("round-rock",
            "M40 120C30 70 70 30 116 28C168 26 204 66 200 118C198 168 160 202 112 200C70 200 44 170 40 120Z", false),
        Rock("slab-rock", "M30 150L50 78L112 44L190 66L208 126L180 176L96 190Z", false),
        Rock("lizard-rock",
            "M36 130C40 84 84 58 124 58C170 58 206 92 202 134C198 178 150 196 112 194C70 192 34 172 36 130Z", true),
    ];

    private static readonly Painting Ripple = Cutout.Of("river-ripple", 1200, 60, p =>
    {
        for (var i = 0; i < 7; i++)
            p.Line(Paths.Parse($"M{60 + i * 160} {30 + i % 2 * 12}q50 -16 100 0"), new SKColor(190, 226, 226).Fade(0.5f), 6);
    }, brightness: 1);

    /// <summary>Foam along the hull, and drops that fly up on both sides.</summary>
    private static readonly Painting Splash = Cutout.Of("river-splash", 360, 300, p =>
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
                var far = dice.Between(0, 1);
                using var drop = Paths.Circle(180 + side * (70 + far * 88),
                    176 - MathF.Sin(far * 2.6f) * 108 + dice.Between(-26, 26), dice.Between(3, 9 - far * 3));
                p.Fill(drop, water.Lit(0.3f).Fade(0.85f));
            }
        }
    }, brightness: 1);

    private static readonly Painting Calm = BoardPlate.Of("river-calm", DesertLight.Dusk, p =>
    {
        var water = 330f;
        p.Blend(new SKRect(0, 0, 1260, water), new(16, 18, 52), new(30, 34, 82), new(44, 62, 100));
        p.Stars(new SKRect(0, 0, 1260, 240), 60, p.Dice(new SKRect(0, 0, 1260, 240)));
        foreach (var side in new[] { -1, 1 })
            using (var cliff = Paths.Parse($"M{630 + side * 250} {water}L{630 + side * 290} 240L{630 + side * 340} 220"
                + $"L{630 + side * 380} 90L{630 + side * 470} 60L{630 + side * 500} -20L{630 + side * 680} -20"
                + $"L{630 + side * 680} {water}Z"))
                p.Fill(cliff, new(22, 20, 54));
        p.Blend(new SKRect(0, water, 1260, 860), new(32, 66, 86), new(16, 40, 66), new(10, 22, 48));
        // White steps, a white post, a green lamp.
        for (var i = 0; i < 4; i++)
            p.Form(Paths.Rect(540 - i * 8, 296 + i * 11, 180 + i * 16, 12), DesertThings.Enamel(new(214, 222, 232)), 2);
        p.Form(Paths.Rect(700, 130, 10, 172), DesertThings.Enamel(new(232, 236, 240)), 3, upright: true);
        p.Fill(Paths.Rect(688, 94, 34, 36), new SKColor(110, 246, 170), 4);
        p.Form("M680 96L705 74L730 96Z", DesertThings.Enamel(new(232, 236, 240)), 2);
        p.Later(q =>
        {
            q.Glow(705, 112, 250, new(40, 224, 124), 0.75f);
            q.Glow(705, 112, 26, new(214, 255, 224));
            // Its light on the water is broken, and wider where it is near.
            var dice = q.Dice(new SKRect(630, water, 780, 860));
            for (var i = 0; i < 26; i++)
            {
                var near = i / 25f;
                var (y, half) = (water + 26 + near * near * 470, (12 + near * 92) * dice.Between(0.6f, 1));
                var x = 705 - near * 40 + dice.Between(-1, 1) * (4 + near * 30);
                q.Line(x - half, y, x + half, y, new SKColor(120, 244, 170).Fade(0.55f - near * 0.4f), 3 + near * 8);
            }
        });
    });

    /// <summary>A narrow river that runs towards a green light.</summary>
    internal static Painting River { get; } = BoardPlate.Of("river-run", DesertLight.Dusk, p =>
    {
        p.Blend(new SKRect(0, 0, 1260, 240), new(50, 46, 104), new(128, 96, 150), new(220, 160, 140));
        for (var i = 3; i >= 0; i--)
            foreach (var side in new[] { -1, 1 })
            {
                var (gap, foot, colour) = (70 + (3 - i) * 90f, 196 + (3 - i) * 60f, Cliff.Mix(new(214, 146, 150), i * 0.2f));
                using var wall = Paths.Parse($"M{630 + side * gap} 860L{630 + side * gap} {foot}"
                    + $"L{630 + side * (gap + 16)} {foot - 70}L{630 + side * (gap + 50)} {foot - 84}"
                    + $"L{630 + side * (gap + 76)} {foot - 190}L{630 + side * (gap + 130)} {foot - 210}"
                    + $"L{630 + side * (gap + 160)} -20L{630 + side * 900} -20L{630 + side * 900} 860Z");
                p.Blend(wall, new SKPoint(630 + side * gap, 0), new SKPoint(630 + side * 760, 0),
                    colour.Lit(0.26f), colour.Lit(-0.3f));
                using var inside = p.Inside(wall);
                var dice = p.Dice(new SKRect(i, side, 1, 1));
                for (var k = 0; k < 16; k++)
                {
                    var y = dice.Between(-40, 700);
                    p.Line(Paths.Parse($"M{630 + side * gap} {y}L{630 + side * 900} {y + (y - 190) * 0.5f}"),
                        colour.Lit(dice.Between(-0.4f, 0.2f)).Fade(0.5f), dice.Between(3, 12));
                }
            }
        using (var water = Paths.Parse("M566 190L694 190L1300 760L1300 880L-40 880L-40 760Z"))
            p.Blend(water, new SKPoint(0, 190), new SKPoint(0, 860), new(226, 176, 146), new(70, 124, 132),
                new(32, 84, 98), new(20, 58, 80));
        p.Later(q =>
        {
            q.Glow(630, 170, 150, new(50, 230, 120), 0.8f);
            q.Glow(630, 170, 22, new(210, 255, 220));
        });
    });

    /// <summary>Some of the way is kept.</summary>
    protected override string Again => "Loading_Again";

    protected override void Arrange()
    {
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
            var place = Spot($"rocks at {x}", new(630 + x, 180));
            place.LocalAngle = angle;
            game.SpwanPoints.Add(place);
        }
        for (var i = 0; i < 6; i++)
            game.Rocks.Add(Put($"rock {i}", Rocks[i % Rocks.Length], new(630, 200), on: river).Object.Add<Rock>());
        game.Calm = Unlit("calm", Calm, new(630, 430), river);
        var hull = Put("boat", Boat, new(630, 756), on: river);
        (game.Hero, game.Boat) = (hull, hull.Object.Add<Boat>());
        game.Boat.Landing = Local(new(630, 392));
        game.Splash = Unlit("splash", Splash, new(BoatSize / 2f, BoatSize / 2f - 20), hull.Object);
        foreach (var (name, side) in new[] { ("left", -1), ("right", 1) })
        {
            var arrow =
                Put($"{name} arrow", Knobs.Arrow($"river-{name}", 130, side * 90), new(630 + side * 530, 756), takesHits: true)
                .Object.Add<Button>();
            (arrow.Game, arrow.buttonV) = (game, side);
        }
    }

    private static Painting Rock(string name, string outline, bool hasLizard) => Cutout.Of(name, RockSize, RockSize, p =>
    {
        using var rock = Paths.Parse(outline);
        using (var foam = Paths.Oval(new SKRect(16, 150, 214, 220)))
            p.SoftFill(foam, new SKColor(220, 238, 240).Fade(0.7f), 8);
        p.Shape(rock, new(new(176, 122, 138), Grain.Stone));
        p.Raise(rock, 8);
        using (p.Inside(rock))
        {
            p.Line(Paths.Parse("M60 110L110 86L150 100M100 160L150 140L190 150"), new SKColor(80, 44, 84).Fade(0.6f), 6);
            p.SoftLine(Paths.Parse("M70 70C100 46 140 46 170 66"), new(255, 214, 180), 17, 8);
        }
        if (hasLizard)
            p.Put(new Prop(DesertThings.Lizard), 118, 96, 56, Footing.Lying);
    }, brightness: 1);
}
