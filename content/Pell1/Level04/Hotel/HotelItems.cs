using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the player carries: drawn once, for the room, the close-up and the bar.</summary>
internal static class HotelItems
{
    private static readonly Material Red = new(new(190, 46, 50), Grain.None, Gloss: 0.4f),
        Cream = Material.Parchment.Of(new(246, 234, 206));

    public static Prop Scissors { get; } = new Figure(new SKRect(0, 0, 120, 230), p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var half = p.In(SKMatrix.CreateScale(side, 1, 60, 0));
            p.Form("M57 124L66 120L88 12C84 2 78 4 74 14L56 108Z", Material.Steel.Lit(0.16f), 2, 3, upright: true);
            p.Line(Paths.Parse("M58 120C48 140 40 148 36 158"), Material.Brass.Color.Lit(-0.3f), 13);
            p.Line(Paths.Parse("M58 120C48 140 40 148 36 158"), Material.Brass.Color.Lit(0.1f), 8);
            p.MetalRing(32, 188, 29, 18, Material.Brass);
        }
        p.Screw(60, 116, 8, Material.Brass);
    });

    public static Prop Duster { get; } = new Figure(new SKRect(0, 0, 150, 300), p =>
    {
        p.Form("M66 168L84 168L80 294L70 294Z", HotelMaterials.Mahogany, 3, 3, upright: true);
        p.Ball(75, 294, 9, Material.Brass);
        for (var i = 0; i < 26; i++)
        {
            var turn = -74 + i * 7 % 26 * 5.8f;
            using var place = p.At(75, 170, turn);
            using var plume = Paths.Parse("M-4 0C-30 -40 -28 -100 0 -146C28 -100 30 -40 4 0Z");
            var color = (i % 3) switch { 0 => new SKColor(226, 164, 74), 1 => new(196, 112, 58), _ => new(244, 204, 132) };
            p.Blend(plume, new SKPoint(0, -146), new SKPoint(0, 0), color.Lit(0.2f), color.Lit(-0.34f));
            p.Line(0, 0, 0, -134, color.Lit(-0.4f).Fade(0.6f), 2);
        }
        p.Form(Paths.Rect(60, 158, 30, 24), Material.Brass, 6);
    });

    public static Prop BlankCard { get; } = Card(p => { });

    /// <summary>With a bed pressed into it. It says: Guest.</summary>
    public static Prop GuestCard { get; } = Card(p =>
    {
        p.Engrave("game-icons:bed", 66, 80, 82, new(176, 118, 44), 0, 1.6f);
        p.Text("Guest", 170, 92, 37, new(120, 40, 44));
    });

    private static Prop Card(Action<Painter> print) => new(new Figure(new SKRect(0, 0, 240, 156), p =>
    {
        p.Form(Paths.Rect(2, 2, 236, 152), HotelMaterials.Gold, 14);
        p.Form(Paths.Rect(9, 9, 222, 138), Cream, 9);
        print(p);
    })) { Relief = 0.2f };

    public static Prop LiftLever { get; } = new Figure(new SKRect(0, 0, 84, 250), p =>
    {
        p.Form("M34 60L50 60L54 214L30 214Z", Material.Brass, 3, 3, upright: true);
        p.Form(Paths.Rect(20, 208, 44, 38), Material.Brass.Lit(-0.1f), 6);
        p.Fill(Paths.Rect(32, 224, 20, 18), Tone.Shade, 3);
        p.Ball(42, 38, 36, Red);
    });

    public static Prop Wrench { get; } = Tools.Spanner();

    /// <summary>An old key with a thread of wool.</summary>
    public static Prop PantryKey { get; } = new(new Figure(new SKRect(0, 0, 214, 124), p =>
    {
        foreach (var thread in new[] { "M52 40C20 34 6 48 10 70C14 94 44 92 36 118",
            "M52 40C34 60 26 66 30 88C32 104 14 108 10 120" })
            p.Strand(thread, new(244, 108, 110), 9);
        var key = Keys.Old(Material.Brass.Lit(0.2f));
        var scale = 190 / key.Bounds.Width;
        using var place = p.At(20 - key.Bounds.Left * scale, 40 - key.Bounds.MidY * scale, 0, scale);
        key.Draw(p);
    })) { Relief = 0.3f };

    public static Prop RubberRing { get; } = new Figure(new SKRect(-60, -60, 60, 60),
        p => p.MetalRing(0, 0, 56, 36, new(new(204, 62, 54), Grain.Leather, 0.7f, 0.4f, 0.15f)));

    public static Prop Steak { get; } = new(new Figure(new SKRect(0, 0, 230, 150), p =>
    {
        p.Form("M16 60C22 16 90 0 150 12C206 20 232 56 222 96C212 136 150 150 96 144C40 140 8 108 16 60Z",
            new(new(244, 214, 184), Grain.Leather, 1, 0.3f), 4, 5);
        p.Form("M34 66C40 34 96 20 146 30C192 38 212 64 204 92C196 122 146 132 100 126C56 122 28 100 34 66Z",
            new(new(196, 66, 64), Grain.Leather, 1, 0.5f, 0.1f), 3);
        foreach (var line in new[] { "M60 70C90 50 130 60 170 52", "M70 96C104 84 140 100 180 84",
            "M90 114C120 108 140 114 160 108" })
            p.SoftLine(Paths.Parse(line), new SKColor(250, 206, 186).Fade(0.8f), 6, 1.6f);
        p.Form("M54 72C64 60 82 66 80 80C78 94 56 92 54 72Z", Material.Linen.Lit(0.4f), 2, 2);
        p.Ball(67, 78, 6, new(new(206, 118, 104), Grain.None));
    })) { Relief = 0.5f };

    /// <summary>A black file, tied with a ribbon of cold green.</summary>
    public static Prop File { get; } = new Figure(new SKRect(0, 0, 210, 260), p =>
    {
        p.Form("M14 8L204 8L204 250L14 250Z", Material.Parchment.Lit(-0.1f), 2, 3);
        p.Form("M4 4L196 4L196 256L4 256Z", new(new(50, 44, 60), Grain.Leather, 1, 0.7f, 0.15f), 4, 4);
        p.Form(Paths.Rect(4, 4, 26, 252), new(new(36, 30, 46), Grain.Leather), 3, upright: true);
        p.Form(Paths.Rect(62, 46, 100, 62), Cream, 4);
        p.Text("48", 112, 96, 54, new(46, 34, 42));
        p.Form(Paths.Rect(4, 166, 192, 16), new(new(122, 196, 160), Grain.Cloth), 1);
        p.Form(Paths.Rect(128, 4, 14, 252), new(new(122, 196, 160), Grain.Cloth), 1, upright: true);
        foreach (var bow in new[] { "M135 174C110 140 86 152 92 168C96 182 120 182 135 174Z",
            "M135 174C160 140 184 152 178 168C174 182 150 182 135 174Z" })
            p.Form(bow, new(new(140, 214, 176), Grain.Cloth), 2, 3);
    });

    /// <summary>The net of a corner pocket, green, with its brass ring.</summary>
    public static Prop PocketNet { get; } = new Figure(new SKRect(0, 0, 170, 180), p =>
    {
        Netting(p, "M10 22C14 90 44 168 85 176C126 168 156 90 160 22Z", new(92, 176, 116), 22, 4.4f);
        using var ring = Paths.Oval(new SKRect(6, 6, 164, 40));
        p.Line(ring, new SKColor(54, 106, 70), 11);
        p.Line(ring, new SKColor(122, 204, 142), 6);
    });

    public static Prop Cue { get; } = new Figure(new SKRect(0, 0, 24, 460), p =>
    {
        p.Form("M9 10L15 10L18 300L6 300Z", Material.Oak.Of(new(222, 176, 110)), 2, 2, upright: true);
        p.Form("M6 296L18 296L22 456L2 456Z", HotelMaterials.Mahogany, 2, 2, upright: true);
        foreach (var y in new[] { 292f, 322, 438 })
            p.Form(Paths.Rect(4, y, 16, 7), HotelMaterials.Gold, 2);
        p.Form(Paths.Rect(8, 1, 8, 12), new(new(90, 142, 190), Grain.None), 3);
    });

    public static Prop CatchBook { get; } = Papers.Notebook(Material.Leather.Of(new(52, 104, 112)),
        p => p.Engrave("game-icons:fishing-hook", 0, 0, 84, new(232, 190, 110), 0, 2));

    /// <summary>A hoop on a joint: a net without a net.</summary>
    public static Prop NetFrame { get; } = new Figure(new SKRect(0, 0, 190, 250), p =>
    {
        p.MetalRing(95, 92, 90, 77, Material.Brass);
        p.Form(Paths.Rect(80, 178, 30, 30), Material.Brass.Lit(-0.12f), 6);
        p.Form(Paths.Rect(84, 204, 22, 44), Material.Brass, 5, upright: true);
        p.Screw(95, 193, 8, Material.Steel);
    });

    public static Prop LandingNet { get; } = Net(470);

    /// <param name="length">With its handle; the hoop is 180 wide.</param>
    public static Prop Net(float length) => new Figure(new SKRect(0, 0, 190, length), p =>
    {
        Netting(p, "M14 92C14 40 50 12 95 12C140 12 176 40 176 92C176 140 150 178 95 180C40 178 14 140 14 92Z",
            new(92, 176, 116), 22, 4.4f);
        p.MetalRing(95, 92, 90, 77, Material.Brass);
        p.Form(Paths.Rect(80, 178, 30, 30), Material.Brass.Lit(-0.12f), 6);
        p.Form($"M87 206L103 206L107 {length - 2}L83 {length - 2}Z", Material.Oak.Of(new(214, 166, 102)), 2, 3, upright: true);
        p.Form($"M84 {length - 90}L106 {length - 90}L107 {length - 2}L83 {length - 2}Z", HotelMaterials.Mahogany, 2,
            0, upright: true);
        p.Form(Paths.Rect(82, length - 98, 26, 9), HotelMaterials.Gold, 2);
    });

    /// <summary>A hotel key on its brass tag, for the rack.</summary>
    public static Prop RackKey { get; } = new Figure(new SKRect(0, -2, 46, 150), p => Fob(p, 32, 0, new(190, 56, 60)));

    /// <summary>The key of 48: a red tassel, and a tag as heavy as a conscience.</summary>
    public static Prop RoomKey { get; } = new Figure(new SKRect(0, 0, 250, 190), p =>
    {
        var key = Keys.Old(Material.Brass.Lit(0.1f));
        var scale = 246 / key.Bounds.Width;
        p.Strand("M50 70C52 92 80 74 98 84", Material.Gilt.Color, 6);
        using (p.At(2 - key.Bounds.Left * scale, 52 - key.Bounds.MidY * scale, 0, scale))
            key.Draw(p);
        using (p.At(96, 80, -34, 0.92f))
            Tag(p);
    });

    /// <summary>The tag of 48, hanging from where it is tied, with its tassel.</summary>
    public static void Tag(Painter p)
    {
        p.Form("M0 0L34 18L30 84L-30 84L-34 18Z", HotelMaterials.Gold, 4, 5);
        p.Text("48", 0, 68, 46, new(92, 30, 34));
        p.Form("M-16 82L16 82L28 116L-28 116Z", HotelMaterials.Plush, 2, 2);
        for (var i = 0; i < 5; i++)
            p.Line(-10 + i * 5, 86, -22 + i * 11, 114, new SKColor(90, 14, 26), 2);
    }

    public static Prop Coin { get; } = new(new Figure(new SKRect(-50, -50, 50, 50), p =>
    {
        p.Ball(0, 0, 47, HotelMaterials.Gold);
        using var field = Paths.Circle(0, 0, 37);
        p.Sink(field, 2.6f);
        p.Engrave("game-icons:crown", 0, 0, 52, new(128, 78, 30), 0, 1.6f);
    })) { Relief = 0.3f };

    public static Prop Battery { get; } = Spares.Battery(new(206, 84, 54));

    /// <summary>A butterfly key for clockwork.</summary>
    public static Prop WindingKey { get; } = new Figure(new SKRect(0, 0, 190, 200), p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var half = p.In(SKMatrix.CreateScale(side, 1, 95, 0));
            using var wing = Paths.Make(b =>
            {
                b.AddPath(Paths.Parse("M92 76C100 20 150 -6 178 20C200 50 180 100 92 96Z"));
                b.AddCircle(148, 48, 17);
            }, SKPathFillType.EvenOdd);
            p.Form(wing, Material.Brass, 4, 5);
        }
        p.Form("M84 70L106 70L104 196L86 196Z", Material.Brass.Lit(-0.08f), 3, 3, upright: true);
        p.Fill(Paths.Rect(90, 182, 10, 14), Tone.Shade);
    });

    /// <summary>Velmira at eleven, with a tooth missing. An outline, as all people are.</summary>
    public static Prop Photo { get; } = new(new Figure(new SKRect(0, 0, 190, 240), p =>
    {
        p.Form(Paths.Rect(2, 2, 186, 236), Cream, 3);
        Girl(p, Paths.Rect(14, 14, 162, 178));
    })) { Relief = 0.2f };

    public static void Girl(Painter p, SKRect r)
    {
        p.Blend(r, new(250, 204, 142), new(240, 156, 116), new(164, 96, 110));
        using var clip = p.Inside(r);
        p.Later(q => q.Glow(r.Left + r.Width * 0.76f, r.Top + r.Height * 0.24f, r.Width * 0.5f, new(255, 224, 150), 0.5f));
        using var place = p.At(r.MidX - r.Width * 0.3f, r.Bottom - r.Height * 0.86f, 0, r.Height / 246);
        using (var body = Paths.Parse("M12 250C16 200 44 178 78 172C120 172 154 196 164 250Z"))
            p.Fill(body, new SKColor(62, 40, 66));
        p.Head(Cast.Velmira);
        // A wide smile with a gap in it.
        p.Fill(Paths.Parse("M130 120C138 121 146 121.4 152 121.4L149 127.4C142 128.4 134 126.4 130 120Z"),
            new SKColor(255, 240, 214));
        p.Fill(Paths.Parse("M141 119L145.4 119L145 129L141.4 129Z"), new SKColor(24, 20, 48));
    }

    /// <summary>A small mobile phone with real keys.</summary>
    public static Prop Mobile { get; } = new Figure(new SKRect(0, 0, 130, 270), p => MobileFront(p, isLit: false));

    /// <summary>Its screen is 16 30 to 114 112.</summary>
    public static void MobileFront(Painter p, bool isLit)
    {
        p.Form(Paths.Rect(88, -2, 16, 30), new(new(44, 46, 66), Grain.None, Gloss: 0.4f), 6, upright: true);
        p.Form(Paths.Rect(2, 8, 126, 260), new(new(70, 82, 116), Grain.None, Gloss: 0.3f), 28);
        p.Plate(Paths.Rect(12, 24, 106, 92), new(new(36, 38, 56), Grain.None, Gloss: 0.3f), 12, 2);
        using (var screen = Paths.Box(Paths.Rect(20, 32, 90, 74), 5))
        {
            p.Blend(screen, new SKPoint(0, 32), new SKPoint(0, 106), isLit ? new(206, 238, 170) : new(112, 128, 112),
                isLit ? new(150, 200, 126) : new(80, 94, 88));
            if (isLit)
                p.Shining(screen);
        }
        for (var i = 0; i < 12; i++)
            p.Form(Paths.Rect(17 + i % 3 * 34, 140 + i / 3 * 29, 28, 20), new(new(206, 212, 222), Grain.None, Gloss: 0.2f), 8);
        p.Form(Paths.Rect(17, 120, 28, 14), new(new(92, 190, 112), Grain.None), 6);
        p.Form(Paths.Rect(85, 120, 28, 14), new(new(206, 76, 70), Grain.None), 6);
    }

    /// <summary>A key that hangs from its ring, with a heavy tag below; x and y are the ring.</summary>
    public static void Fob(Painter p, float x, float y, SKColor enamel)
    {
        using var place = p.At(x, y);
        p.MetalRing(0, 10, 10, 6, Material.Brass);
        p.Form("M-4 18L4 18L4 62L12 62L12 70L4 70L4 76L10 76L10 84L-4 84Z", Material.Brass.Lit(0.1f), 1.4f, 2, upright: true);
        p.Form("M-22 62C-22 54 -10 54 -8 62L-4 136C-8 150 -26 150 -30 136Z", new(enamel, Grain.None, Gloss: 0.3f), 2, 2);
    }

    /// <summary>A net of cord inside an outline.</summary>
    public static void Netting(Painter p, string outline, SKColor cord, float mesh, float width)
    {
        using var shape = Paths.Parse(outline);
        var r = shape.Bounds;
        using (p.Inside(shape))
            for (var at = -r.Height; at < r.Width + r.Height; at += mesh)
            {
                p.Line(r.Left + at, r.Top, r.Left + at - r.Height, r.Bottom, cord.Lit(-0.35f), width);
                p.Line(r.Left + at - r.Height, r.Top, r.Left + at, r.Bottom, cord, width);
            }
        p.Line(shape, cord.Lit(0.1f), width);
    }
}
