using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The swallow on the lens case: four colours fly home as on Father's drawing, and then there is a latch.</summary>
public sealed class SwallowBoard : SolvingDesign
{
    private const float Rim = 276;

    private static readonly SKPoint Middle = new(480, 430);

    private static readonly Material Gold = ClayPlates.Gold, Feather = Makings.Glaze(new(255, 196, 78)) with { Gloss = 0.3f }, Sky = Makings.Glaze(new(92, 158, 216)) with { Gloss = 0.2f };

    /// <summary>A marble wall, a golden ring, and a piece of sky to fly in.</summary>
    private static readonly Painting Plate = BoardPlate.Of("swallow-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        plan.Slab(c, MuseumLight.Marble.Of(new(222, 224, 236)) with { Strength = 0.3f }, new SKRect(-60, -60, 1320, 920), -3, 0.6f, 1);
        plan.Slab(c, Makings.Glaze(new(58, 82, 150)) with { Gloss = 0.2f }, new SKRect(50, 40, 1210, 820), 0, 2.6f, 1.4f);
        plan.Screws(c, new SKRect(50, 40, 1210, 820), 34, 15, 2.8f);
        foreach (var (x, y, size) in new[] { (96f, 150f, 0.3f), (150, 92, 0.2f), (104, 720, 0.26f), (168, 776, 0.18f), (838, 92, 0.24f), (790, 776, 0.26f), (850, 730, 0.18f), (858, 610, 0.2f), (78, 430, 0.16f), (1180, 580, 0.18f) })
            using (plan.From(c, x, y, 2.6f, roll: x))
                c.Cut(Gold, Makings.Cog(5, 2.4f * size * 2.4f, 6 * size * 2.4f, 0.04f), 0.8f, 0.2f);
        plan.Disc(c, Gold, Middle.X, Middle.Y, 350, 1, 4.4f, 1);
        using (plan.From(c, Middle.X, Middle.Y, 5.5f))
        {
            c.Ring(Gold.Lit(-0.2f), default, 33.4f, 0.5f);
            for (var i = 0; i < 48; i++)                                  // a line for each degree of the wind
                using (c.At(0, 0, 0, roll: i * 7.5f))
                    if (i % 6 != 0)
                        c.Rod(Gold.Lit(-0.34f), 0.24f, 0.24f, 0, new(0, -30.6f, 0), new(0, i % 3 == 0 ? -25.6f : -28.4f, 0));
        }
        plan.Disc(c, Sky, Middle.X, Middle.Y, 206, 3, 6, 0.3f);
        using (plan.From(c, Middle.X, Middle.Y, 6))
            c.Ring(Gold.Lit(0.12f), default, 20.6f, 1);
        foreach (var (x, y, size) in new[] { (-120f, -106f, 1f), (124, 110, 0.9f), (-92, 132, 0.7f) })
            for (var i = -1; i < 2; i++)
                c.Ball(Makings.White.Lit(0.1f), plan.At(Middle.X + x + i * 26 * size, Middle.Y + y + i * i * 6, 6.2f), new Vector3(2.6f - i * i * 0.7f, 1.9f - i * i * 0.5f, 0.9f) * size);
        plan.Slab(c, Gold, new SKRect(880, 90, 1160, 560), 1, 4, 1.2f);
        plan.Slab(c, Sky.Lit(0.12f), new SKRect(900, 110, 1140, 540), 3, 5, 0.9f);
    }));

    private static readonly Painting Notch = Cutout.Piece("swallow-board-notch", 120, 120, p => p.Sculpt(60, 60, (c, _) =>
    {
        using var facing = c.At(0, 0, 0, nod: 90);
        c.Turned(Feather, "M0 0L4.8 0L4.4 -1.8L3.4 -2L2.8 -1L0 -1Z", 0.3f);
        c.Turned(Makings.Glaze(new(58, 82, 150)), "M0 0L2.6 0L2.6 -1.4L0 -1.4Z", 0.2f);
    }), brightness: 0.95f);

    private static readonly Painting Swallow = Cutout.Piece("swallow-board-swallow", 380, 380, p => p.Sculpt(190, 190, (c, _) =>
    {
        using (c.At(0, 0, 1, scale: 0.34f))
            c.Cut(Feather, Engraving.SwallowOutline, 6, 2);
        c.Ball(Feather.Lit(0.04f), new(0, -3.4f, 1.8f), new Vector3(2.6f, 7.4f, 2));
        c.Ball(Feather.Lit(0.08f), new(0, -9.6f, 2), new Vector3(2.3f, 2.6f, 1.9f), join: 0.8f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Makings.Dark, new(side * 1.5f, -10, 3.4f), 0.5f);
            for (var i = 0; i < 3; i++)
                c.Rod(Feather.Lit(-0.24f), 0.25f, 0.2f, 0, new(side * (5 + i * 2.8f), -5 + i * 0.8f, 2.2f), new(side * (6 + i * 3), -1.8f + i * 1.2f, 2.2f));
        }
    }), brightness: 1);

    private static readonly Painting Latch = Cutout.Piece("swallow-board-latch", 290, 170, p => p.Sculpt(144, 82, (c, _) =>
    {
        c.Block(Gold, default, new(26.4f, 14, 2), 1);
        c.Block(Makings.Glaze(new(58, 82, 150)), new(0, 0, 0.8f), new(21.6f, 6.4f, 1.4f), 0.7f);
        c.Rod(Material.Steel.Lit(0.3f), 1.9f, 1.9f, 0, new(-8.4f, 0, 2), new(6, 0, 2));
        c.Ball(Makings.Glaze(new(214, 66, 60)), new(7, 0, 2.6f), 3.3f);
    }), brightness: 0.95f);

    public BG4MagnetSolving_11 Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<BG4MagnetSolving_11>();
        Board.Flights = [.. ThingPanel.Flights.Select(flight => flight.Eighths)];
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.LockNotch, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            Put($"notch {i}", Notch, new(Middle.X + sin * Rim, Middle.Y - cos * Rim), takesHits: true)
                .Object.Add<HelperForMagnetSolving_11>().Eighth = i;
        }
        var picture = Put("swallow", Swallow, Middle, takesHits: true);
        picture.IsRound = true;
        var swallow = picture.Object.Add<BrassSwallow>();
        (swallow.StepDegrees, swallow.Answer) = (45, Board.Flights[^1]);
        for (var i = 0; i < Board.Flights.Count; i++)
        {
            var place = new SKPoint(1020, 156 + i * 112);
            Board.Waiting.Add(Unlit($"waits {i}", Knobs.Halo("swallow-board-waits", 124, new(255, 236, 170)), place));
            Put($"colour {i}", Drop(i, 0.5f), place, takesHits: true).Object.Add<ColourDrop>().Colour = i;
            Board.Home.Add(Unlit($"has flown {i}", Drop(i, 1), place));
        }
        Button(Latch, new(1020, 676)).Clicked.Calls(Board.ClickTheLock);
    }

    /// <summary>The swallow of the drawing, dots and all.</summary>
    private static Painting Drop(int number, float light) =>
        Cutout.Piece($"swallow-board-{number}-{(light < 1 ? "waits" : "home")}", 120, 100, p => p.Sculpt(60, 50, (c, _) =>
    {
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Makings.Glaze(light < 1 ? new(132, 150, 190) : new(255, 240, 200)), "M0 0L4.6 0L4.4 -1.2L0 -1.2Z", 0.4f);
        using (c.At(0, 0, 1.4f, scale: 0.082f))
            c.Cut(Makings.Glaze(ThingPanel.Flights[number].Colour), Engraving.SwallowOutline, 12, 2);
        for (var i = 0; i <= number; i++)
            c.Ball(Makings.White.Lit(0.1f), new((i - number / 2f) * 1.4f, -0.66f + MathF.Abs(i - number / 2f) * 0.4f, 2), 0.5f);
    }), brightness: light < 1 ? 0.85f : 1);
}
