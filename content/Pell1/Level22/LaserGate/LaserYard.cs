using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A yard at night between two square towers: a kitchen corner at the left, a heavy door at the right, and five red threads between them.</summary>
internal class LaserYard(bool soup = false) : WideSet(centimetre: 2.2f, above: 8, far: 950)
{
    private const float Floor = 146, Wall = -130, PostX = -44;

    private static readonly LaserYard View = new();
    public static Painting Ground { get; } = View.Background("laser-gate");
    public static Painting Beams { get; } = View.Part("five-beams");
    public static Painting BentBeam { get; } = View.Part("beam-to-the-bell");
    public static Painting Cosy { get; } = View.Part("cosy-on-its-post");
    public static Painting Door { get; } = View.Part("centre-door");
    public static Painting[] HungryGuard { get; } = [View.Part("yard-guard-fans-0"), View.Part("yard-guard-fans-1")];
    public static Painting LeverGuard { get; } = View.Part("yard-guard-at-the-lever");
    /// <summary>As it comes, before anybody queues.</summary>
    public static Painting Van { get; } = View.Part("soup-van-comes");
    public static Painting[] Lamps { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"soup-lamp-{i}"))];

    /// <summary>Where they are to be touched.</summary>
    public static readonly SKRectI
        WayBackAt = SKRectI.Create(172, 390, 168, 400), BoardAt = SKRectI.Create(468, 210, 248, 126), RecipeAt = SKRectI.Create(345, 424, 170, 142), CupboardAt = SKRectI.Create(516, 446, 206, 280),
        WashingUpAt = SKRectI.Create(328, 722, 250, 136), CoatAt = SKRectI.Create(724, 434, 98, 180), PostAt = SKRectI.Create(802, 490, 134, 360), BeamsAt = SKRectI.Create(940, 420, 438, 370),
        DoorAt = SKRectI.Create(1382, 362, 246, 424), LeverAt = SKRectI.Create(1632, 450, 130, 180), DeckchairAt = SKRectI.Create(1682, 604, 154, 246), VanAt = SKRectI.Create(1030, 530, 350, 350),
        BarracksAt = SKRectI.Create(830, 220, 500, 180), CrateAt = SKRectI.Create(1310, 880, 280, 170),
        QueueAtVan = SKRectI.Create(270, 620, 760, 370);

    public static readonly SKRectI TubFromAfar = SKRectI.Create(362, 710, 214, 146);

    protected override Finish Finish { get; } = new(new SKColor(44, 20, 92), Contrast: 0.08f, Bloom: 0.62f, Corners: 0.36f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(148, 138, 212), new(134, 118, 182));
        s.Lamp(-1600, -1500, 2200, new(164, 160, 255), 0.3f, reach: 16000, size: 300);
        s.Lamp(640, 380, 420, new(255, 204, 114), 0.84f, reach: 700, size: 100);
        s.Lamp(1190, 600, 300, new(255, 84, 74), soup ? 0.2f : 0.62f, reach: 520, size: 120);
        s.Lamp(1660, 260, 420, new(255, 176, 130), 0.14f, reach: 640, size: 90);
        if (soup)
            s.Lamp(1110, 690, 240, new(255, 206, 104), 1.3f, reach: 460, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(22, 16, 60), new(52, 32, 98), new(116, 54, 110), new(170, 74, 96));
            p.Stars(new SKRect(0, 0, 1920, 460), 130, p.Dice(Whole));
            Lit(p, Whole, 0.85f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 40;
        set.Shape(Paving);
        set.Shape(Markings);
        set.Put(GateClay.Barracks, 96, Floor, -420);
        set.Put(GateClay.Curtain(330, 168), 68, Floor, -190);
        foreach (var side in AnimalParts.Sides)
            set.Put(GateClay.Curtain(260, 190), side * 470, Floor, -190);
        set.Put(GateClay.Tower(234, 306, 120, 1), -199, Floor, Wall);
        set.Put(GateClay.Tower(226, 306, 120, 4), 328, Floor, Wall);
        foreach (var x in new[] { -88f, 223 })
            set.Put(GateClay.RedLamp, x, Floor - 350, Wall - 4);
        set.Put(GateClay.HoleInTheFence, -378, Floor, -112, 18);
        Kitchen(set);
        GateTower(set);
        Post(set);
        if (!soup)          // by then it is in the pot
        {
            set.Put(GateClay.VegetableCrate, 176, Floor, 214, -14);
            set.Put(Finds.Onion, 116, Floor, 226, 20, scale: 1.3f);
            set.Put(Finds.Onion, 244, Floor, 196, -60, scale: 1.1f);
        }
        set.Put(Finds.Broom, -72, Floor, Wall + 8, 0, 0, 10, 1.6f);
        set.Put(Finds.WasteBasket, 236, Floor, -92, scale: 1.2f);
    }

    private static void Paving(Clay c)
    {
        Material stone = new(new(112, 98, 150), Grain.Stone, 1, 0.6f, 0.25f) { IsMatt = true };
        for (var z = 0; z < 10; z++)
            for (var x = -7; x < 8; x++)
                c.Block(stone.Lit((x * 5 + z * 3 + 80) % 7 * 0.024f - 0.08f), new(x * 72 + z % 2 * 30, Floor + 10, -180 + z * 52), new(71, 20, 51), 1.2f);
    }

    /// <summary>It has always been the van's place. Somebody has put lasers over it.</summary>
    private static void Markings(Clay c)
    {
        Material yellow = new(new(236, 192, 96), Grain.Stone, 1, 0.6f) { IsMatt = true };
        const float left = 4, right = 204, back = -62, front = 66, top = Floor + 0.1f;
        foreach (var z in new[] { back, front })
            for (var i = 0; i < 5; i++)
                c.Block(yellow, new(left + 20 + i * 40, top, z), new(28, 1, 6), 0.4f);
        foreach (var x in new[] { left, right })
            for (var i = 0; i < 3; i++)
                c.Block(yellow, new(x, top, back + 22 + i * 42), new(6, 1, 30), 0.4f);
        using (c.Lying((left + right) / 2, top, 6))
            c.Sign(yellow, "bubbling-bowl", default, 84, 0.8f);
        for (var i = 0; i < 7; i++)                 // one queues politely
            foreach (var side in AnimalParts.Sides)
                using (c.At(QueueAt(i).X, top, QueueAt(i).Z + side * 7, 74))
                {
                    c.Ball(yellow, new(0, 0, 5), new Vector3(4.4f, 0.7f, 7));
                    c.Ball(yellow, new(0, 0, -6), new Vector3(3.6f, 0.7f, 4));
                }
    }

    /// <summary>Where one stands whose turn it soon is.</summary>
    protected static (float X, float Z) QueueAt(int number) => (26 - number * 48, 128 + number * 9);

    private void Kitchen(Set set)
    {
        const float face = Wall + 6;
        set.Put(SoupBoard.Board, -186, Floor - 294, face);
        set.Put(SoupBoard.Bell, -186 + SoupBoard.Column(2), Floor - 268, face + 8);
        for (var i = 0; i < 3; i++)
            if (soup)
                set.Put(SoupBoard.Lamp, -186 + SoupBoard.Column(i), Floor - 281, face + 6);
            else
                set.Apart($"soup-lamp-{i}", SoupBoard.Lamp, -186 + SoupBoard.Column(i), Floor - 281, face + 6);
        set.Put(RecipeSign.Sign, -271, Floor - 152, face, scale: 0.82f);
        set.Put(SoupCupboard.Shut, -173, Floor - 34, face + 20, scale: 0.94f);
        set.Shape(c =>
        {
            // A ledge of stone for the cupboard, and an awning of kitchen towels.
            c.Block(GateClay.Brick.Lit(0.14f), new(-173, Floor - 17, face + 20), new(114, 34, 56), 3);
            for (var i = 0; i < 13; i++)
                using (c.At(-272 + i * 14.4f, Floor - 222, face + 18, 0, 24))
                    c.Block(i % 2 == 0 ? GateClay.Signal.Lit(-0.06f) : Makings.White, new(0, 0, 0), new(14.2f, 3, 44), 1);
        });
        set.Put(CoatView.Coat, -98, Floor - 184, face + 6, scale: 0.92f);
        set.Put(WashingUpView.Tub, -236, Floor, -20, scale: 1);
    }

    private void GateTower(Set set)
    {
        const float face = Wall + 6;
        set.Put(CentreDoorView.Frame, 276, Floor, face);
        set.Apart(soup ? "centre-door-by-soup-light" : "centre-door", CentreDoorView.Leaf, 276, Floor, face);
        set.Put(Furniture.StationClock, 276, Floor - 234, face + 6, scale: 0.6f);
        if (!soup)
        {
            set.Put(GateClay.GreenLever(down: false), 398, Floor - 128, face + 2);
            set.Apart("soup-van-comes", GateClay.Van, 106, Floor, 6, -6);
            set.Apart("yard-guard-at-the-lever", Guarding, 362, Floor, face + 30, -12);
            for (var frame = 0; frame < 2; frame++)
                set.Apart($"yard-guard-fans-{frame}", Guards.InDeckchair(Guards.Starves, GateFinds.Chip, frame), 356, Floor, 16, -22);
        }
    }

    protected static Sculpture Guarding { get; } = Guards.Standing(Feeling.Stern, 3, -14);

    private static void Post(Set set)
    {
        const float x = PostX, z = -20;
        set.Put(LaserPostView.Post, x, Floor, z);
        set.Apart("cosy-on-its-post", LaserPostView.TeaCosy, x + 1, Floor - 88, z, scale: 1.12f);
        set.Apart("beam-to-the-bell", new(c => c.Rod(GateClay.Laser, 0.6f, 0.6f, 0, new(x + 40, Floor - 112, z), new(-186 + SoupBoard.Column(2), Floor - 258, Wall + 20))), 0, 0, 0);
        set.Apart("five-beams", new(c =>
        {
            for (var i = 0; i < 5; i++)
            {
                var (from, to) = (new Vector3(x + 24, Floor - 112, z), new Vector3(219, Floor - 196 + i * 45, Wall + 4 + i * 10));
                c.Rod(GateClay.Laser, 0.55f, 0.55f, 0, from, to);
                c.Ball(GateClay.Laser, to, new Vector3(3.4f, 3.4f, 2));
            }
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(640, 440, 420, new(255, 200, 100), 0.16f);
        using (var warm = Paths.Polygon(new(520, 800), new(730, 800), new(860, 1000), new(420, 1000)))
            p.SoftFill(warm, new SKColor(255, 196, 100).Fade(0.16f), 46);
        p.Glow(1180, 620, 380, new(255, 70, 70), soup ? 0.04f : 0.12f);
        if (!soup)
        {
            for (var i = 0; i < 5; i++)         // wet stones see the beams, too
                p.Line(950, 842 + i * 5, 1380, 800 + i * 26, new SKColor(255, 80, 80).Fade(0.13f), 5);
            return;
        }
        using var pool = Paths.Oval(Paths.Rect(800, 830, 640, 190));
        p.SoftFill(pool, new SKColor(255, 196, 92).Fade(0.3f), 50);
        p.Glow(1130, 680, 300, new(255, 204, 110), 0.3f);
    });
}
