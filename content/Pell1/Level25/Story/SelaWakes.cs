using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>One question, one spoon, one drop. Then three breaths of nothing, and two plaits that rise.</summary>
    private SceneObject SelaWakes(Speaker[] before, Speaker[] after)
    {
        const float leans = 0.5f, falls = 1.7f, taken = 2.1f, blinks = taken + 3.4f, opens = blinks + 1.3f, sits = opens + 1.5f, wakes = sits + 0.7f;
        var (stage, clip) = CutScene(RoundRoom.Ground, 2.4f);
        Air(stage, AirSounds.Sea, 0.6f);
        var sun = stage.Part(RoundRoom.Sun).Hidden();
        var (tiptoe, glad, given) = (stage.Part(RoundRoom.Others), stage.Part(RoundRoom.Glad).Hidden(), stage.Part(RoundRoom.EmptyHands).Hidden());
        var candles = stage.Part(RoundRoom.SevenMore).Hidden();
        var (asks, gives, waits, laughs) = (stage.Part(RoundRoom.MaltraveAsks), stage.Part(RoundRoom.MaltraveGives).Hidden(), stage.Part(RoundRoom.MaltraveWaits).Hidden(), stage.Part(RoundRoom.MaltraveLaughs).Hidden());
        var (asleep, awake, reads) = (stage.Part(RoundRoom.Asleep), stage.Part(RoundRoom.Awake).Hidden(), stage.Part(RoundRoom.HasHerBook).Hidden());
        var (half, looks, rises) = (stage.Part(RoundRoom.Blinks).Hidden(), stage.Part(RoundRoom.OpensHerEyes).Hidden(), stage.Part(RoundRoom.SitsUp).Hidden());
        var drop = stage.Part(RoundRoom.Drop, RoundRoom.AboveHerMouth.X, RoundRoom.AboveHerMouth.Y).Hidden();
        var film = stage.Object.Get<Animator>()!;

        Talk("Bed", 0, before).Calls(film.Play, "wakes");
        clip.At(2.2f, Dialogues.PlayDialogue, Dialogues.dialogueList.Count - 1);
        var first = Dialogues.dialogueList.Count;
        Talk("Bed", before.Length, after[..^1]).Calls(film.Play, "book");
        Talk("Bed", before.Length + after.Length - 1, after[^1]).Calls(film.Play, "candles");
        film.Clip("wakes", wakes + 2.6f).Hide(asks, leans).Show(gives, leans).Show(drop, leans).Shift(drop, 2, -37, falls, taken, Ease.InQuad).Hide(drop, taken).At(taken, Sound(HouseSounds.WaterDrop).Play)
            .Hide(gives, taken + 0.8f).Show(waits, taken + 0.8f)
            .Scale(stage, 1.5f, taken + 0.6f, blinks, Ease.InOutSine).Shift(stage, 420, 90, taken + 0.6f, blinks, Ease.InOutSine)
            .Hide(asleep, blinks).Show(half, blinks).Hide(half, blinks + 0.4f).Show(asleep, blinks + 0.4f).Hide(asleep, opens - 0.15f).Show(half, opens - 0.15f).Hide(half, opens).Show(looks, opens)
            .Hide(looks, sits).Show(rises, sits).At(sits, Sound(HouseSounds.Cloth).Play).Shift(rises, 0, -10, 0, sits).Shift(rises, 0, 6, sits, wakes, Ease.OutQuad)
            .Hide(rises, wakes).Show(awake, wakes).Shift(awake, 0, -12, 0, wakes).Shift(awake, 0, 0, wakes, wakes + 0.4f, Ease.OutQuad).Scale(stage, 1, wakes + 0.2f, wakes + 2, Ease.InOutSine).Shift(stage, 0, 0, wakes + 0.2f, wakes + 2, Ease.InOutSine)
            .Appear(sun, wakes + 0.3f, wakes + 2.2f).At(wakes + 0.7f, Sound(Keepsakes.SelasTone).Play).Hide(waits, wakes + 1.2f).Show(laughs, wakes + 1.2f).Hide(tiptoe, wakes + 1.2f).Show(glad, wakes + 1.2f)
            .At(wakes + 2.5f, Dialogues.PlayDialogue, first);
        film.Clip("book", 2.4f).Hide(glad, 0.3f).Show(given, 0.3f).Hide(awake, 0.3f).Show(reads, 0.3f).At(0.3f, Sound(HouseSounds.Paper).Play).At(1, Sound(Keepsakes.SelasTone).Play)
            .At(2.3f, Dialogues.PlayDialogue, first + 1);
        film.Clip("candles", 2.4f).Appear(candles, 0.2f, 0.9f).At(0.2f, Sound(LastMusic.AllFour).Play).At(2.3f, script.NextPicture);
        return stage.Object;
    }
}

/// <summary>At the top of the lighthouse: a bed, and everybody on tiptoe.</summary>
internal sealed class RoundRoom() : WideSet(centimetre: 4.5f, above: 10, far: 640)
{
    private const float Floor = 94, Radius = 250, WindowX = 78, WindowY = -92, BedX = -44;

    private static readonly RoundRoom View = new();
    public static Painting Ground { get; } = View.Background("round-room");
    public static Painting Sun { get; } = View.Part("sun-comes-in", SKRectI.Create(0, 0, 1920, 1080));
    public static Painting Others { get; } = View.Part("everybody-on-tiptoe");
    public static Painting Glad { get; } = View.Part("everybody-is-glad");
    public static Painting EmptyHands { get; } = View.Part("everybody-has-given-something");
    public static Painting SevenMore { get; } = View.Part("seven-more-candles");
    public static Painting MaltraveAsks { get; } = View.Part("maltrave-asks-her");
    public static Painting MaltraveGives { get; } = View.Part("maltrave-gives-it");
    public static Painting MaltraveWaits { get; } = View.Part("maltrave-waits");
    public static Painting MaltraveLaughs { get; } = View.Part("maltrave-laughs");
    public static Painting Asleep { get; } = View.Part("sela-asleep");
    public static Painting Blinks { get; } = View.Part("sela-blinks");
    public static Painting OpensHerEyes { get; } = View.Part("sela-opens-her-eyes");
    public static Painting SitsUp { get; } = View.Part("sela-sits-up");
    public static Painting Awake { get; } = View.Part("sela-is-awake");
    public static Painting HasHerBook { get; } = View.Part("sela-has-her-book");

    public static Painting Drop { get; } = Cutout.Of("drop-for-sela", 60, 60, p =>
    {
        p.Glow(30, 30, 28, new(255, 206, 90), 0.7f);
        using var drop = Paths.Circle(30, 30, 9);
        p.Fill(drop, new(255, 202, 74));
        using var shine = Paths.Circle(27, 26, 3);
        p.SoftFill(shine, new(255, 250, 220), 1);
    }, brightness: 1);

    /// <summary>Where the drop leaves its spoon.</summary>
    public static readonly SKPointI AboveHerMouth = new(570, 560);

    private static readonly Material Chalk = new(new(196, 190, 186), Grain.Plaster, 1, 0.4f) { IsMatt = true }, Sea = new(new(70, 122, 136), Grain.Wood, 1, 0.5f) { IsMatt = true },
        Gold = Makings.Cloth(new(240, 190, 76)), Red = Makings.Cloth(new(186, 58, 58)), Oat = Makings.Cloth(new(216, 204, 180));

    protected override Finish Finish { get; } = new(new SKColor(40, 34, 96), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.46f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(128, 132, 176), new(100, 94, 136));
        s.Lamp(1320, 220, 200, new(255, 214, 170), 0.8f, reach: 1500, size: 140);
        s.Lamp(300, 100, 900, new(170, 190, 246), 0.7f, reach: 2200, size: 180);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 400), new(120, 128, 200), new(236, 170, 176), new(255, 214, 170));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(c =>
        {
            for (var i = -11; i <= 11; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 0.13f);
                using (c.At(sin * Radius, Floor, 60 - cos * Radius, -i * 0.13f * 180 / MathF.PI))
                    c.Block(Chalk.Lit(i * i % 3 * 0.02f - 0.02f), new(0, -170, -6), new(33.4f, 340, 12), 0.6f);
                if (MathF.Abs(sin * Radius - WindowX) < 64)
                    c.Ball(Chalk, new(WindowX, WindowY, -178), new Vector3(45, 45, 90), cut: true);
                using var place = c.At(sin * Radius, Floor, 60 - cos * Radius, -i * 0.13f * 180 / MathF.PI);
                for (var k = 0; k < 2; k++)
                    c.Block(Sea.Lit((i + k) % 2 * 0.05f), new(k * 16.4f - 8.2f, -42, 2), new(16, 84, 6), 1);
                c.Block(Sea.Lit(0.14f), new(0, -86, 4), new(33.6f, 5, 10), 1);
            }
        });
        set.Shape(c =>
        {
            c.Ring(Makings.Brass, new(WindowX, WindowY, -160), 45, 5);
            c.Rod(Makings.Brass, 2, 2, 0, new(WindowX, WindowY - 44, -164), new(WindowX, WindowY + 44, -164));
            c.Rod(Makings.Brass, 2, 2, 0, new(WindowX - 44, WindowY, -164), new(WindowX + 44, WindowY, -164));
            for (var i = 0; i < 12; i++)
                c.Block(new Material(new(168, 122, 84), Grain.Wood, 1, 0.5f) { IsMatt = true }.Lit(i * 5 % 7 * 0.025f - 0.08f), new(i * 46 - 253, Floor + 4, -20), new(45.2f, 8, 360), 0.8f);
        });
        set.Put(Finds.Sailboat, 172, Floor - 90, -126, -20, scale: 0.9f);
        set.Put(Finds.Lighthouse, -176, Floor - 90, -126, 20, scale: 0.9f);
        set.Put(Furniture.IronBed, BedX, Floor, 14, 66);

        var worried = Pose.Standing with { LeftHand = new(-8, -104, 20), RightHand = new(8, -102, 22), Grip = 0.7f, Look = -14, Nod = 8, Face = Feeling.Worried };
        var glad = worried with { LeftHand = new(-11, -108, 28), RightHand = new(11, -108, 28), Nod = 4, Face = Feeling.Glad };
        set.Apart("everybody-on-tiptoe", Guests(worried, Feeling.Calm), 0, 0, 0);
        set.Apart("everybody-is-glad", Guests(glad, Feeling.Glad, hasBook: true), 0, 0, 0);
        set.Apart("everybody-has-given-something", Guests(glad with { LeftHand = new(-6, -124, 18), RightHand = new(6, -124, 18) }, Feeling.Glad), 0, 0, 0);
        set.Apart("seven-more-candles", new(c =>
        {
            using var quorl = c.At(176, Floor, -30, -30);
            using var cake = c.At(0, -100, 40);
            c.Put(LongTable.EighteenCandles(areLit: true));
        }), 0, 0, 0);
        foreach (var (name, pose, isFull) in new[]
        {
            ("maltrave-asks-her", Kneels with { Face = Feeling.Worried }, true),
            ("maltrave-gives-it", Kneels with { Lean = 34, LeftHand = new(-16, -72, 44), RightHand = new(8, -73.5f, 53), Nod = 26, Face = Feeling.Worried }, false),
            ("maltrave-waits", Kneels with { RightHand = new(20, -74, 32), Face = Feeling.Worried }, false),
            ("maltrave-laughs", Kneels with { RightHand = new(24, -92, 20), Look = -14, Nod = 6, Face = Expression.Of(Feeling.Glad) with { Brows = 2.2f, Frown = -3, Lids = -0.3f, Cheeks = 0.1f, Smile = 2.4f, Gaze = new(-0.4f, 0.3f) } }, false),
        })
            set.Apart(name, Puppets.Maltrave.In(pose, (c, p) => Spoon(c, p, isFull)), -38, Floor + 2, -76, -28);
        foreach (var (name, lids) in new[] { ("sela-asleep", 1f), ("sela-blinks", 0.55f), ("sela-opens-her-eyes", 0.1f) })
            set.Apart(name, InBed(c =>
            {
                using (c.At(0, -48, -38))
                    c.Put(Set.Lying(Puppets.Sela.In(Pose.Standing with { LeftHand = new(-12, -84, 4), RightHand = new(12, -84, 4), Face = Expression.Of(Feeling.Calm) with { Lids = lids, Smile = 1 } }, (k, pose) => k.CutBelow(pose.Hips.Y - 30))));
            }), BedX, Floor, 14, 66);
        var sits = Pose.Sitting with { Lean = 4, IsLeaning = false, Hips = new(0, -62, 0), LeftFoot = (new(-8, -56, 50), 0), RightFoot = (new(8, -56, 50), 0), LeftHand = new(-18, -70, 26), RightHand = new(26, -120, 12), RightGrip = 0, Look = -6, Face = Feeling.Surprised };
        set.Apart("sela-sits-up", SitsInBed(sits with { Lean = -34, LeftHand = new(-20, -66, 14), RightHand = new(20, -66, 14), Face = Expression.Of(Feeling.Calm) with { Lids = 0.4f } }), BedX, Floor, 14, 66);
        set.Apart("sela-is-awake", SitsInBed(sits), BedX, Floor, 14, 66);
        set.Apart("sela-has-her-book", SitsInBed(sits with { RightHand = new(30, -136, 14), RightGrip = 0.9f, Face = Feeling.Glad }, (c, pose) =>
        {
            var hand = pose.Fist(1);
            using var bell = c.At(hand.X + 1, hand.Y + 15, hand.Z + 2, scale: 2.2f);
            c.Put(Keepsakes.SelasBell);
        }, c =>
        {
            using var book = c.At(6, -73, 8, -66, -34, -8, 1.3f);
            c.Put(UpstairsFinds.SelasBook);
        }), BedX, Floor, 14, 66);
    }

    private static Sculpture SitsInBed(Pose pose, Action<Clay, Pose>? with = null, Action<Clay>? on = null) => InBed(c =>
    {
        on?.Invoke(c);
        using var there = c.At(0, 10, -44, -44);
        c.Put(Puppets.Sela.In(pose, (k, posed) =>
        {
            k.CutBelow(posed.Hips.Y);
            with?.Invoke(k, posed);
        }));
    });

    /// <summary>Oriska, Velmira, and Quorl with a cake.</summary>
    private static Sculpture Guests(Pose velmira, Feeling feeling, bool hasBook = false) => new(c =>
    {
        using (c.At(-176, Floor, -34, 34))
            c.Put(Puppets.Oriska.In(Pose.Standing with { LeftHand = new(-25, -80, 7), RightHand = new(12, -132, 22), RightGrip = 0.5f, Look = 10, Nod = 8, Face = feeling }));
        using (c.At(112, Floor, -70, -26))
            c.Put(Puppets.Velmira.In(velmira, (k, _) =>
            {
                using var book = k.At(0, -104, 32, 0, -10);
                if (hasBook)
                    k.Put(UpstairsFinds.SelasBook);
            }));
        using (c.At(176, Floor, -30, -30))
            c.Put(Puppets.QuorlWith(cup: false).In(Pose.Standing with { LeftHand = new(-13, -98, 26), RightHand = new(13, -98, 26), Grip = 0.3f, Look = -10, Nod = 6, Face = feeling }, (k, _) =>
            {
                using var cake = k.At(0, -100, 40);
                k.Put(CableCabin.CakeAlight);
            }));
    });

    private static Pose Kneels { get; } = Pose.Sitting with { IsLeaning = false, Lean = 12, LeftHand = new(-20, -74, 28), RightHand = new(16, -92, 42), RightGrip = 0.9f, Look = 4, Nod = 14 };

    private static void Spoon(Clay c, Pose pose, bool isFull)
    {
        var hand = pose.Fist(1);
        c.Rod(Makings.Steel.Lit(0.2f), 0.8f, 0.8f, 0, hand + new Vector3(2, -1, -2), hand + new Vector3(-4, 2, 14));
        c.Ball(Makings.Steel.Lit(0.2f), hand + new Vector3(-5, 3, 17), new Vector3(3, 1.3f, 4));
        if (isFull)
            c.Ball(new(new(255, 202, 74), Grain.None) { Glow = 0.9f }, hand + new Vector3(-5, 1, 17), 2);
    }

    /// <summary>Somebody, and the blanket over her, down to her toes.</summary>
    private static Sculpture InBed(Action<Clay> who) => new(c =>
    {
        who(c);
        for (var (i, z) = (0, -26f); z < 78; i++, z += 8.6f)
        {
            var high = 70 - MathF.Abs(z - 10) * 0.06f - MathF.Max(0, z - 34) * 0.46f;
            var side = MathF.Min(54, high - 6);
            c.Bend(i % 4 < 2 ? Red : Oat, 5, 5, i == 0 ? 0 : 1, new(-50, -36, z), new(-42, -side, z), new(-18, -high, z), new(18, -high, z), new(42, -side, z), new(50, -36, z));
        }
    });

    protected override void Air(Scenery s) => s.Apart("sun-comes-in", p => p.Later(q =>
    {
        const float x = 1240, y = 232;
        q.Glow(x, y, 620, new(255, 196, 110), 0.62f);
        using var ray = Paths.Parse($"M{x - 130} {y - 60}L{x + 120} {y + 120}L900 1080L-40 1080L-40 700Z");
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 30), Shader = SKShader.CreateLinearGradient(new SKPoint(x, y), new SKPoint(420, 1000), [new SKColor(255, 208, 130).Fade(0.6f), new SKColor(255, 190, 110).Fade(0.22f), new SKColor(255, 180, 100).Fade(0.06f)], SKShaderTileMode.Clamp) };
        q.Canvas.DrawPath(ray, paint);
    }));
}
