using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>The receiver and the plug can be seen to in any order. Then the telephone wobbles, and shows why.</summary>
    private void AtNightstand(Place day)
    {
        var table = ZoomShot(37, day.Area("nightstand", 1070, 524, 190, 276), Nightstand.Ground);
        var tidy = StepsIn(27, table);
        var photo = table.Part(Nightstand.Photo);
        var take = table.Over(Nightstand.Photo).Hidden();
        var pulled = table.Part(Nightstand.PlugIn).Hidden();
        var pulledBeside = table.Part(Nightstand.PlugInBeside).Hidden();
        var body = table.Part(Nightstand.Telephone).Says(Line(37));
        var hung = table.Part(Nightstand.Hung).Hidden();
        var beside = table.Group("telephone beside the photo").Hidden();
        beside.Part(Nightstand.Telephone, Nightstand.Telephone.Place.X + Nightstand.Aside, Nightstand.Telephone.Place.Y);
        beside.Part(Nightstand.Hung, Nightstand.Hung.Place.X + Nightstand.Aside, Nightstand.Hung.Place.Y);
        var hasPlug = table.Over(Nightstand.Telephone).Says("Pell_L4_Receiver").Hidden();
        var hasReceiver = table.Group("receiver is on").Hidden();
        hasReceiver.Over(Nightstand.Telephone).Says("Pell_L4_Plug");
        var lift = hasReceiver.Over(Nightstand.Telephone).Hidden();
        var plug = table.Part(Nightstand.PlugOut);
        var receiver = table.Part(Nightstand.Receiver);
        tidy.Click(receiver).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(receiver).Appear(hung))
            .Shows(hasReceiver).Completed.Calls(script.TelephoneCanRing);
        tidy.Click(plug).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Vanish(plug).Appear(pulled)).Shows(hasPlug, lift)
            .Completed.Calls(script.TelephoneCanRing);
        tidy.Click(lift).Sounds(InterfaceSounds.WoodKnock).Plays(1.3f, clip =>
        {
            foreach (var part in new[] { body, hung })
            {
                clip.Shift(part, 60, 110, until: 0.4f)
                    .Shift(part, Nightstand.Aside, 0, until: 1.1f, ease: Ease.InOutSine);
            }
            clip.Vanish(pulled, 0.2f, 0.6f).Appear(pulledBeside, 0.7f, 1.1f).At(1.1f, Sound(InterfaceSounds.WoodKnock).Play);
        }).Hides(hasReceiver, hasPlug, body, hung, pulled).Shows(beside, pulledBeside, take);
        tidy.Click(take).Plays(0.2f, clip => clip.Vanish(photo))
            .Hides(take).ThenCloses(1.2f).Completed.Calls(script.BG5_AfterTookPhoto);
        script.PhotoIsTaken.Hides(take, photo, table);
    }
}

/// <summary>A telephone that was meant to be quiet. Under it lies something that was meant to be found.</summary>
internal sealed class Nightstand() : CloseUp(HotelLight.Room)
{
    private static readonly Nightstand View = new();
    public static Painting Ground { get; } = View.Background("nightstand");
    public static Painting Photo { get; } = View.Part("nightstand-photo");
    public static Painting Telephone { get; } = View.Part("nightstand-telephone");
    public static Painting Hung { get; } = View.Part("nightstand-hung");
    public static Painting Receiver { get; } = View.Part("nightstand-receiver");
    public static Painting PlugOut { get; } = View.Part("nightstand-plug-out");
    public static Painting PlugIn { get; } = View.Part("nightstand-plug-in");
    public static Painting PlugInBeside { get; } = View.Part("nightstand-plug-in-beside");

    /// <summary>How far the telephone is put aside.</summary>
    public const int Aside = 400;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.Rose, depth: 0.4f);
            for (var x = 0; x < Width; x += 180)
                p.Fill(new SKRect(x, 0, x + 84, Height), HotelMaterials.Rose.Color.Lit(0.2f).Fade(0.55f));
            p.Plate(new SKRect(1000, 150, 1160, 310), HotelMaterials.Enamel, 24, 7);
            foreach (var x in new[] { 1054f, 1106 })
                p.Fill(Paths.Circle(x, 230, 12), Tone.Shade);
            p.Form(new SKRect(-20, 610, 1280, 900), HotelMaterials.Cherry.Lit(0.14f), 10);
            p.Form(new SKRect(-20, 790, 1280, 900), HotelMaterials.Cherry, 8);
            p.Form("M250 640C420 600 780 600 900 640L880 760C760 786 430 786 280 760Z", new(new(238, 214, 200), Grain.Cloth),
                5, 6);
        });
        s.Apart("nightstand-photo", p => p.Put(HotelItems.Photo with { Turn = 72 }, 560, 796, 250, Footing.Lying));
        s.Apart("nightstand-telephone", p => Body(p));
        s.Apart("nightstand-hung", p => Handset(p, 580, 262, 0));
        s.Apart("nightstand-receiver", p =>
        {
            p.Strand("M430 640C330 700 250 720 190 690", new(52, 46, 60), 15);
            Handset(p, 240, 690, -16);
        });
        s.Apart("nightstand-plug-out", p => Plug(p, 1000, 560, "M730 640C820 700 900 660 940 580", 24));
        s.Apart("nightstand-plug-in", p => Plug(p, 1080, 230, "M730 640C860 700 1060 560 1076 300", 0));
        s.Apart("nightstand-plug-in-beside", p => Plug(p, 1080, 230, "M1110 640C1180 560 1090 420 1078 300", 0));
    }

    internal static void Body(Painter p)
    {
        var black = new Material(new(50, 46, 60), Grain.None, Gloss: 0.55f);
        p.SoftFill(Paths.Oval(new SKRect(310, 690, 850, 760)), Tone.Shade.Fade(0.6f), 14);
        p.Form("M470 300L490 270L520 270L524 312L636 312L640 270L670 270L690 300C700 420 780 560 830 700"
            + "C700 744 460 744 330 700C380 560 460 420 470 300Z",
            black, 10, 12);
        p.Ball(580, 540, 138, HotelMaterials.Gold.Lit(-0.06f));
        p.Ball(580, 540, 124, black.Lit(0.1f));
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 30 - 60) * MathF.PI / 180);
            using var hole = Paths.Circle(580 + cos * 92, 540 + sin * 92, 20);
            p.Fill(hole, new(238, 226, 204));
            p.Sink(hole, 3);
        }
        p.Ball(580, 540, 58, HotelMaterials.Enamel);
        p.Text("48", 580, 562, 62, new(122, 36, 44));
    }

    internal static void Handset(Painter p, float x, float y, float turn)
    {
        using var place = p.At(x, y, turn);
        p.Form("M-236 40C-250 -10 -220 -44 -170 -44C-100 -60 100 -60 170 -44C220 -44 250 -10 236 40C230 66 130 66 124 40"
            + "C120 16 90 6 0 6C-90 6 -120 16 -124 40C-130 66 -230 66 -236 40Z",
            new(new(54, 50, 64), Grain.None, Gloss: 0.6f), 10, 14);
        foreach (var end in new[] { -180f, 180 })
            p.Form(Paths.Rect(end - 54, 34, 108, 14), HotelMaterials.Gold, 7);
    }

    private static void Plug(Painter p, float x, float y, string cord, float turn)
    {
        p.Strand(cord, new(52, 46, 60), 15);
        using var place = p.At(x, y, turn);
        if (turn != 0)
            foreach (var pin in new[] { -20f, 20 })
                p.Form(Paths.Rect(pin - 6, -76, 12, 44), Material.Brass, 5, upright: true);
        p.Form(new SKRect(-46, -40, 46, 66), new(new(60, 54, 70), Grain.None, Gloss: 0.4f), 22, upright: true);
    }
}
