using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>A queue at the vet's, torn through the horse.</summary>
    private void AtPoster()
    {
        ZoomShot(6, tools.Area("half a poster", GoodsRoom.PosterAt), QueuePoster.OnTheWall).Greets(Line(0)).Refuses("Pell_L19_NoJumping").Opened.Calls(script.Seen, 23);
        ZoomShot(8, tools.Area("its other half", GoodsRoom.OtherHalfAt), QueuePoster.OnTheCrate).Greets(Line(5)).Refuses("Pell_L19_NoJumping").Opened.Calls(script.Seen, 24);
    }
}

/// <summary>Everybody waits for the door at the left. Somebody was in a hurry and tore the horse in two.</summary>
internal static class QueuePoster
{
    public const int Width = 620, Height = 700;

    private const float Tear = 560;

    public static Painting Left { get; } = Cutout.Of("queue-poster-left", Width, Height, p => Draw(p, isLeft: true), brightness: 0.84f);

    public static Painting Right { get; } = Cutout.Of("queue-poster-right", Width, Height, p => Draw(p, isLeft: false), brightness: 0.84f);

    public static Painting OnTheWall { get; } = new NearPoster(Left, 320, isOnWood: false).Background("half-a-poster-near");

    public static Painting OnTheCrate { get; } = new NearPoster(Right, 320, isOnWood: true).Background("other-half-near");

    private static void Draw(Painter p, bool isLeft)
    {
        const float wide = 1120, top = 20, bottom = 670;
        using var place = p.At(isLeft ? 20 : 40 - Tear, 0);
        string[] edge = ["L560 20", "L548 92", "L574 160", "L552 236", "L580 330", "L546 420", "L572 500", "L550 590", "L566 670"];
        using var half = Paths.Parse(isLeft ? $"M0 {top}{string.Concat(edge)}L0 {bottom}Z" : $"M{wide} {top}{string.Concat(edge)}L{wide} {bottom}Z");
        p.Shadow(half, 8, 0.5f);
        p.Fill(half, new(246, 240, 226));
        using (p.At(isLeft ? -9 : 9, 0))
        using (p.Inside(half))
        {
            p.Blend(new SKRect(0, top, wide, 520), new(126, 196, 190), new(170, 220, 206));
            p.Fill(new SKRect(0, 516, wide, bottom), new(246, 214, 150), 0);
            for (var x = 0; x < 12; x++)
                for (var y = 0; y < 2; y++)
                    if ((x + y) % 2 == 0)
                        p.Fill(new SKRect(x * 96, 524 + y * 52, x * 96 + 96, 576 + y * 52), new SKColor(232, 186, 120), 0);
            p.Fill(new SKRect(0, 506, wide, 522), new SKColor(226, 112, 110), 0);
            // the door of the vet
            var door = new SKRect(-20, 150, 128, 560);
            p.Fill(door.Shrink(-12), new SKColor(226, 112, 110), 14);
            p.Fill(door, new SKColor(216, 210, 204), 8);
            p.Cut("paw-heart", 64, 250, 92, new SKColor(226, 84, 96), 2);
            using (var knob = Paths.Circle(108, 378, 11))
                p.Fill(knob, new(232, 176, 70));
            p.Text("NEXT, PLEASE", 330, 106, 48, new SKColor(70, 56, 96), by: Writing.Sign);
            p.Text("ONE PAW AT A TIME", 844, 104, 42, new SKColor(70, 56, 96), by: Writing.Sign);
            foreach (var (sculpture, x, size) in new[]
            {
                (Animals.Tortoise.Seen(-62, 8), 204f, 4.8f), (Critter.GreyCat.Walking().Seen(-66, 6), 352, 5.2f), (QueueAnimals.Horse.Seen(-8, 4), 604, 4.5f), (Critter.WhiteRabbit.Sitting.Seen(-52, 6), 884, 5.4f), (QueueAnimals.Parrot.Seen(-40, 6), 1034, 6.4f),
            })
                p.PutAt(sculpture, x, 606, size);
        }
        p.Raise(half, 1.4f);
    }

    /// <summary>Held by two strips of tape.</summary>
    private sealed class NearPoster(Painting half, float left, bool isOnWood) : CloseUp(HospitalLight.Tools)
    {
        protected override void Arrange(Scenery s) => s.OnBack(p =>
        {
            if (isOnWood)
            {
                p.Planks(Whole, GoodsClay.Pine.Lit(-0.1f), 150);
                p.Cut("plain-arrow", 160, 250, 150, new SKColor(120, 52, 40).Fade(0.7f), 0);
                p.Text("THIS WAY", 160, 400, 46, new SKColor(120, 52, 40).Fade(0.8f), by: Writing.Sign);
                p.Text("DOWN", 160, 450, 46, new SKColor(120, 52, 40).Fade(0.8f), by: Writing.Sign);
                p.Text("(OOPS)", 1110, 700, 40, new SKColor(60, 40, 70).Fade(0.8f), by: Writing.YoungHand);
            }
            else
            {
                p.Shape(Whole, GoodsClay.Plaster.Lit(0.06f));
                p.Plate(Paths.Rect(-40, 800, 1400, 140), GoodsClay.Lilac, 0, 6);
                // how tall is the patient?
                p.Plate(Paths.Rect(1056, 40, 96, 780), GoodsClay.Wood.Lit(0.24f), 10, 5);
                for (var y = 0; y < 25; y++)
                    p.Line(1062, 70 + y * 30, y % 5 == 0 ? 1106 : 1084, 70 + y * 30, new SKColor(70, 46, 60), 4);
                foreach (var (sign, y) in new[] { ("ostrich", 112f), ("horse-head", 262), ("sitting-dog", 562), ("cat", 682), ("snail", 786) })
                    p.Cut(sign, 1126, y, 44, new SKColor(70, 46, 60), 1);
            }
            using (p.At(left, 60, isOnWood ? 3 : -2, 1.04f))
            {
                p.Copy(half, 0, 0, 1);
                foreach (var (x, y, turn) in isOnWood ? new[] { (560f, 26f, 38f), (560, 672, -34) } : [(26f, 26f, -40f), (30, 668, 36)])
                    using (p.At(x, y, turn))
                        p.Fill(Paths.Rect(-50, -15, 100, 30), new SKColor(250, 226, 150).Fade(0.82f), 2);
            }
        });
    }
}

/// <summary>Five who have an appointment. Each face is about 20 high and looks at the reader.</summary>
internal static class QueueAnimals
{
    public static readonly string[] Names = ["cat", "horse", "parrot", "rabbit", "tortoise"];

    public static readonly SKColor[] Colours = [new(246, 158, 66), new(168, 108, 70), new(230, 78, 78), new(178, 142, 226), new(112, 190, 104)];

    private static readonly Material
        Grey = Glaze(new(156, 158, 178)), Chestnut = Glaze(new(178, 106, 62)), Mane = Glaze(new(88, 54, 48)), Scarlet = Glaze(new(226, 66, 66)), Snow = Glaze(new(230, 226, 222)), Rose = Glaze(new(240, 158, 166)),
        Leaf = Glaze(new(118, 172, 96)), Shell = Glaze(new(152, 108, 66)), Beak = Glaze(new(244, 190, 80)), Coal = AnimalParts.Black;

    /// <summary>Seen from its side, its nose to the left. 100 high.</summary>
    public static Sculpture Horse { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-20f, -5f), (22f, -5f), (-24, 6), (18, 6) })
        {
            c.Rod(Chestnut.Lit(z < 0 ? -0.12f : 0), 5, 3.4f, 0, new(x, -40, z), new(x - 1, -8, z));
            c.Block(Mane, new(x - 1.4f, -4, z), new(9, 8, 8), 2);
        }
        c.Ball(Chestnut, new(0, -48, 0), new Vector3(31, 15.4f, 13));
        c.Bend(Chestnut, 11, 7, 5, new(-22, -54, 0), new(-31, -70, 0), new(-35, -86, 0));
        c.Ball(Chestnut, new(-40, -88, 0), new Vector3(10, 7.6f, 7), join: 3);
        c.Ball(Chestnut.Lit(0.24f), new(-51, -83, 0), new Vector3(8.4f, 6.4f, 6.2f), join: 3);
        for (var i = 0; i < 7; i++)
            c.Ball(Mane.Lit(i % 2 * 0.1f), new(-31 + i * 2.2f, -97 + i * 6.4f, 0.6f), new Vector3(5.6f, 5, 4.6f));
        c.Bend(Mane, 4, 2, 0, new(28, -54, 0), new(34, -50, 0), new(35, -34, 0), new(32, -20, 0));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Chestnut, 2.6f, 1, 0.6f, new(-36, -94, side * 4), new(-35, -103, side * 5));
            c.Ball(Coal, new(-42.6f, -90, side * 6.6f), new Vector3(1.5f, 1.9f, 0.9f));
            c.Ball(Mane, new(-56.4f, -84, side * 4), 1);
        }
    });

    /// <summary>Red, and pleased about it. 44 high.</summary>
    public static Sculpture Parrot { get; } = new(c =>
    {
        c.Bend(Glaze(new(70, 118, 214)), 4, 2, 0, new(0, -10, -5), new(1, -2, -12), new(2, 2, -18));
        c.Ball(Scarlet, new(0, -16, 0), new Vector3(9, 13, 8.4f));
        c.Ball(Scarlet, new(0, -32, 2), new Vector3(7.8f, 7.6f, 7.4f), join: 3);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Glaze(new(70, 118, 214)), new(side * 8.6f, -16, -1), new Vector3(2.6f, 10, 5.6f));
            c.Ball(Beak, new(side * 8.4f, -22, 0.6f), new Vector3(2.9f, 4, 5));
            c.Ball(Snow, new(side * 4.4f, -33, 7), new Vector3(3.2f, 3.4f, 2));
            c.Ball(Coal, new(side * 4.6f, -33, 8.8f), 1.1f);
            c.Bend(Mane, 1.2f, 1, 0, new(side * 3.4f, -4, 3), new(side * 3.6f, -0.6f, 6));
        }
        c.Bend(Beak, 3.4f, 1.2f, 0, new(0, -32, 8), new(0, -31, 12.6f), new(0, -26.6f, 12));
        for (var i = 0; i < 3; i++)
            c.Bend(i == 1 ? Beak : Scarlet, 1.4f, 0.7f, 0, new(i * 2 - 2, -38, 0), new(i * 3 - 3, -44, -3));
    });

    private static Sculpture Cat { get; } = new(c =>
    {
        c.Ball(Grey, new(0, -9, 0), new Vector3(10, 8.6f, 5));
        foreach (var side in AnimalParts.Sides)
        {
            c.Cut(Grey, $"M{side * 2} -14L{side * 9} -20L{side * 10} -10Z", 3, 1);
            c.Cut(Rose, $"M{side * 5} -14L{side * 8} -18L{side * 8} -12Z", 4, 0.6f);
            c.Ball(Snow, new(side * 2.4f, -6, 4), new Vector3(3, 2.6f, 2));
            for (var i = 0; i < 2; i++)
                c.Rod(Snow, 0.26f, 0.2f, 0, new(side * 5, -6.4f + i * 1.6f, 4.6f), new(side * 11.4f, -7.6f + i * 2.6f, 4));
            Eye(c, side * 4, -10.4f, 4.4f);
        }
        c.Ball(Rose, new(0, -7.8f, 5.8f), new Vector3(1.4f, 1, 0.8f));
    });

    private static Sculpture HorseHead { get; } = new(c =>
    {
        c.Ball(Chestnut, new(0, -12, 0), new Vector3(6.4f, 7.6f, 4.6f));
        c.Ball(Chestnut.Lit(0.26f), new(0, -4.6f, 1.6f), new Vector3(5.4f, 4.6f, 4.4f), join: 2);
        c.Block(Snow, new(0, -11, 4.6f), new(2, 8, 0.8f), 0.8f);
        c.Ball(Mane, new(0, -18, 1.4f), new Vector3(3.8f, 3.6f, 3.2f));
        c.Ball(Mane, new(0, -15.4f, 3.4f), new Vector3(2.4f, 3, 2));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Chestnut, 2, 0.8f, 0.6f, new(side * 4.4f, -17, 0), new(side * 6.4f, -21.6f, 0));
            c.Ball(Mane, new(side * 2, -4.6f, 5.6f), 0.8f);
            Eye(c, side * 4.6f, -12.4f, 3.6f);
        }
    });

    private static Sculpture ParrotHead { get; } = new(c =>
    {
        c.Ball(Scarlet, new(0, -9, 0), new Vector3(8.4f, 8.8f, 5));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Snow, new(side * 4.4f, -10, 3.6f), new Vector3(3.6f, 3.9f, 1.6f));
            Eye(c, side * 4.2f, -10.2f, 4.9f);
        }
        c.Bend(Beak, 3.2f, 1.2f, 0, new(0, -8.4f, 4.4f), new(0, -6, 8), new(0, -2.4f, 7));
        for (var i = 0; i < 3; i++)
            c.Bend(i == 1 ? Beak : Scarlet, 1.8f, 0.8f, 0, new(i * 2.4f - 2.4f, -16, 0), new(i * 4 - 4, -21, 0));
    });

    private static Sculpture Rabbit { get; } = new(c =>
    {
        c.Ball(Snow, new(0, -7, 0), new Vector3(8.4f, 7, 4.8f));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Snow, 2.4f, 2, 1, new(side * 3, -12, 0), new(side * 4, -18, 0), new(side * (side > 0 ? 8 : 4.4f), -22, 0.6f));
            c.Bend(Rose, 1.2f, 1, 0, new(side * 3.2f, -13.6f, 1.8f), new(side * 4, -18, 1.8f), new(side * (side > 0 ? 7 : 4.4f), -21, 2));
            c.Ball(Rose, new(side * 5.4f, -5, 3.2f), new Vector3(1.8f, 1.3f, 0.8f));
            Eye(c, side * 3.5f, -8.4f, 4.1f);
        }
        c.Ball(Rose, new(0, -6, 5), new Vector3(1.3f, 0.9f, 0.7f));
        c.Block(White, new(0, -2.8f, 4.2f), new(2.2f, 2.4f, 0.8f), 0.3f);
    });

    private static Sculpture Tortoise { get; } = new(c =>
    {
        c.Ball(Shell, new(0, -10, -3), new Vector3(11, 9.6f, 4));
        foreach (var (x, y) in new[] { (0f, -17f), (-6.4f, -14), (6.4f, -14), (-9, -8), (9, -8) })
            c.Ball(Shell.Lit(0.3f), new(x, y, 0), new Vector3(2.3f, 2, 0.9f));
        c.Ball(Leaf, new(0, -7, 1.6f), new Vector3(6.2f, 5.8f, 4.4f));
        foreach (var side in AnimalParts.Sides)
            Eye(c, side * 3, -8.6f, 5);
        c.Bend(Coal, 0.4f, 0.4f, 0, new(-2.4f, -4.6f, 5.4f), new(0, -3.6f, 5.9f), new(2.4f, -4.6f, 5.4f));
    });

    /// <summary>In the order of <see cref="Names"/>.</summary>
    public static Sculpture[] Faces { get; } = [Cat, HorseHead, ParrotHead, Rabbit, Tortoise];

    private static void Eye(Clay c, float x, float y, float z)
    {
        c.Ball(Coal, new(x, y, z), new Vector3(1.1f, 1.3f, 0.7f));
        c.Ball(Snow, new(x - 0.3f, y - 0.5f, z + 0.6f), 0.34f);
    }
}
