using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Puzzle fuses = null!;

    /// <summary>Six fuses that somebody has put back in a hurry, and a seventh behind a flap.</summary>
    private void AtFuseCabinet()
    {
        var cabinet = ZoomShot(21, switches.Area("fuse cabinet", SwitchVault.FusesAt), FuseCabinet.Ground);
        var fuse = cabinet.Collectable(Fuse, FuseCabinet.Spare).Hidden();
        var flap = cabinet.Part(FuseCabinet.Flap);
        var right = cabinet.Part(FuseCabinet.InOrder).Hidden();
        var row = cabinet.Part(FuseCabinet.Mixed).Refuses("Pell_L22_EnoughFuses");
        fuses = Puzzle(1, row, FuseBoard.Ground, new FuseBoard()).Tips("Pell_L22_Hint_Puzzle_1", "Pell_L22_Hint_Puzzle_1_2").Allows(20);
        fuses.Solved.Calls(script.FusesAreRight);
        var asLeft = cabinet.Group("fuses as she left them");
        asLeft.FromAfar(25, -54, width: 1210, fuses, arePainted: true);
        StepsIn(20, cabinet).Automatic().Sounds(HouseSounds.LampOn)
            .Plays(1.5f, clip => clip.Show(right).Hide(row).Hide(asLeft).Show(fuse, 0.5f).Shift(flap, 0, 170, 0.6f, 1.1f).Vanish(flap, 0.9f, 1.2f).At(0.6f, Sound(HouseSounds.LockOpens).Play));
    }
}

/// <summary>Six glass fuses, each above a sign, which lights up below its own fuse.</summary>
public sealed class FuseBoard : PuzzleDesign
{
    internal static readonly string[] Signs = ["sun", "drop", "round-star", "curled-leaf", "moon", "mushroom"];

    internal static readonly SKColor[] Colours = [new(250, 194, 62), new(84, 154, 236), new(246, 130, 70), new(110, 194, 98), new(176, 138, 230), new(232, 88, 92)];

    /// <summary>Which sign stands above each place at first.</summary>
    internal static readonly int[] Start = [3, 5, 1, 2, 0, 4];

    private const int Width = 130, Height = 330;

    private static readonly Painting[] Lights = [.. Signs.Select((sign, i) => Cutout.Piece($"sign-lights-up-{sign}", 200, 200, p => p.Later(q =>
    {
        q.Glow(100, 100, 98, Colours[i].Lit(0.3f), 0.9f);
        q.Glow(100, 100, 60, new(255, 246, 206), 0.8f);
    }), brightness: 1))];

    internal static Painting Ground { get; } = BoardPlate.Of("fuse-board-ground", SwitchView.Light, p =>
    {
        p.Fill(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), SwitchClay.Enamel.Color);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, SwitchClay.Enamel, new(-60, -60, 1320, 920), -8, -3, 1);
            plan.Slab(c, SwitchClay.Ivory, new(54, 72, 1206, 790), -3, 4, 2);
            plan.Slab(c, SwitchClay.Enamel.Lit(-0.4f), new(100, 146, 1160, 600), 0.6f, 9, 1.2f, cut: true);
            plan.Screws(c, new(54, 72, 1206, 790), 30, 12, 4.2f);
            for (var place = 0; place < Signs.Length; place++)
            {
                var at = PlaceOf(place);
                plan.Bend(c, SwitchClay.Tube, 8, (at.X, at.Y + 150, 1.6f), (at.X, 600, 5), (at.X, 650, 5));
                foreach (var y in new[] { at.Y - 164, at.Y + 136 })
                    plan.Slab(c, SwitchClay.Tube, Paths.Rect(at.X - 60, y, 120, 26), 0.4f, 2.6f, 0.8f);
                plan.Bowl(c, SwitchClay.Tube.Lit(0.1f), at.X, 688, 66, 4, SwitchClay.Enamel.Lit(-0.42f));
                c.Emblem(Signs[place], plan.At(at.X, 688, 4.8f), 7.6f, Colours[place]);
            }
        });
    });

    protected override void Arrange()
    {
        var board = Field.Add<CanisterManager>();
        board.Delay = 1.2f;
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_22.FuseBoardSolved, Audio(HouseSounds.GlassClink), Use(HouseSounds.LockOpens));
        for (var place = 0; place < Signs.Length; place++)
            Node($"place {place}", PlaceOf(place));
        foreach (var (place, sign) in Start.Index())
        {
            var fuse = Put($"fuse {Signs[sign]}", Near(sign), PlaceOf(place), takesHits: true).Object.Add<Canister>();
            (fuse.Home, fuse.Answer) = (place, sign);
            fuse.RightShine = Unlit($"light {Signs[sign]}", Lights[sign], new(PlaceOf(sign).X, 688));
        }
    }

    /// <summary>As bright as in its cabinet, which shows the same fuses small.</summary>
    private static Painting Near(int sign) => Cutout.Piece($"fuse-{Signs[sign]}", Width, Height, p =>
    {
        using var lit = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([1.32f, 0, 0, 0, 0, 0, 1.2f, 0, 0, 0, 0, 0, 0.96f, 0, 0, 0, 0, 0, 1, 0]) };
        p.Canvas.SaveLayer(lit);
        p.PutAt(WithSign(sign).Seen(0, 3), Width / 2f, Height - 20, 27.4f, Footing.Free);
        p.Canvas.Restore();
    }, brightness: 1);

    /// <summary>A fuse that says where it belongs.</summary>
    internal static Sculpture WithSign(int sign) => new(c =>
    {
        c.Put(SwitchFinds.FuseOf(Colours[sign]));
        c.Emblem(Signs[sign], new(0, -5.2f, 1.9f), 3.3f, Colours[sign]);
    });

    private static SKPoint PlaceOf(int place) => new(205 + 170 * place, 374);
}

/// <summary>The cabinet with its door open. Whoever keeps it has marked where he was when the light went out.</summary>
internal sealed class FuseCabinet() : SwitchView(700, 460, Unit, above: 0, far: 330)
{
    private const float Unit = 12;

    private static readonly Elevation Front = new(Unit);
    private static readonly FuseCabinet View = new();
    public static Painting Ground { get; } = View.Background("fuse-cabinet-near");
    public static Painting Mixed { get; } = View.Part("fuses-mixed");
    public static Painting InOrder { get; } = View.Part("fuses-in-order");
    public static Painting Flap { get; } = View.Part("flap-of-the-spare-fuse");
    public static Painting Spare { get; } = View.Part("spare-fuse");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            Front.Slab(c, SwitchClay.Ivory, new(70, 40, 1190, 820), -16, -6, 3);
            Front.Slab(c, SwitchClay.Enamel.Lit(-0.3f), new(130, 130, 1130, 470), -9, -4, 1, cut: true);
            Front.Slab(c, SwitchClay.Ink, new(870, 628, 1120, 772), -11, -4, 1, cut: true);
            Front.Slab(c, SwitchClay.Enamel.Lit(-0.34f), new(130, 130, 1130, 470), -12, -9.4f, 0.4f);
            for (var i = 0; i < 6; i++)
            {
                var x = 215 + i * 166f;
                foreach (var y in new[] { 196f, 396 })
                    Front.Slab(c, SwitchClay.Tube.Lit(-0.1f), new(x - 40, y - 12, x + 40, y + 12), -9.4f, -6.6f, 0.6f);
                Front.Disc(c, SwitchClay.Tube.Lit(0.1f), x, 540, 42, -6.4f, -4.6f);
                c.Emblem(FuseBoard.Signs[i], Front.At(x, 540, -4.5f), 4.8f, FuseBoard.Colours[i]);
            }
            Front.Screws(c, new(70, 40, 1190, 820), 34, 13, -5.8f);
            c.Raise(SwitchClay.Ink, "ONE FOR EACH", Front.At(630, 100, -5.6f), 4.6f, 0.5f);
            using (Front.From(c, 400, 694, -5.4f, roll: 2))
            {
                c.Block(Paper.Lit(0.1f), default, new(36, 13.4f, 0.5f), 0.3f);
                c.Raise(SwitchClay.Ink, "Lamp: out.  Bell: out.", new(0, -1.8f, 0.3f), 3, 0.3f, Writing.OldHand);
                c.Raise(SwitchClay.Ink, "Soup: warm.", new(0, 3.8f, 0.3f), 3.2f, 0.3f, Writing.OldHand);
            }
        });
        foreach (var (name, order) in new[] { ("fuses-mixed", FuseBoard.Start), ("fuses-in-order", [0, 1, 2, 3, 4, 5]) })
            set.Apart(name, new(c =>
            {
                foreach (var (place, sign) in order.Index())
                    using (Front.From(c, 215 + place * 166, 445, -5.6f, scale: 2.23f))
                    {
                        c.Put(FuseBoard.WithSign(sign));
                        if (name == "fuses-in-order")
                            c.Ball(new(new(255, 214, 120), Grain.None) { Glow = 0.6f, Clear = 0.4f }, new(0, -5.2f, -1.4f), new Vector3(1.5f, 3, 0.7f));
                    }
            }), 0, 0, 0);
        set.Apart("spare-fuse", SwitchFinds.Fuse, 22.4f, 22.6f, -7, 0, 0, 90, 1.6f);
        set.Apart("flap-of-the-spare-fuse", new(c =>
        {
            Front.Slab(c, SwitchClay.Enamel.Lit(0.1f), new(858, 618, 1132, 782), -6, -4, 0.8f);
            c.Raise(SwitchClay.Ivory, "SPARE", Front.At(995, 714, -3.8f), 5, 0.5f);
            Front.Disc(c, Brass, 995, 750, 9, -4, -2.6f);
        }), 0, 0, 0);
    }
}
