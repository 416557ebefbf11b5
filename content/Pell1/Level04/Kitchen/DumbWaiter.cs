using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtDumbWaiter()
    {
        var wet = kitchen.Area("dumb waiter without power", 1482, 226, 240, 450).Says(Line(22));
        var power = kitchen.Part(KitchenPassage.Power).Hidden();
        var up = LeadsOn(kitchen.Way("up with the soup", lounge, 1482, 322, 208, 352), 0).Sounds(HotelSounds.Whirr).Hidden();
        var hatch = ZoomShot(15, kitchen.Area("dumb waiter", 1482, 226, 240, 450).Hidden(), DumbWaiter.Ground);
        script.PipeIsDry.Hides(wet).Shows(power, hatch);
        var arrives = StepsIn(14, hatch);
        var on = StepsIn(17, hatch);
        var car = hatch.Part(DumbWaiter.Car).Hidden();
        var file = hatch.Collectable(File, DumbWaiter.File).Hidden();
        var shutter = hatch.Part(DumbWaiter.Shutter).Says(Line(23));
        var lit = hatch.Part(DumbWaiter.SwitchOn).Hidden();
        var steering = hatch.Part(DumbWaiter.Steering).Hidden();
        mainSwitch = hatch.Part(DumbWaiter.SwitchOff);
        on.Click(mainSwitch).Sounds(HouseSounds.LampOn)
            .Plays(0.6f, clip => clip.Vanish(mainSwitch, until: 0.1f).Appear(lit, until: 0.1f).Appear(steering, 0.2f))
            .Completed.Says(Line(23));
        arrives.Automatic().Sounds(HotelSounds.Whirr)
            .Plays(1.6f, clip => clip.Show(car).Vanish(shutter, 0.8f).Appear(file, 1))
            .Hides(steering);
        script.Puzzle2Button = steering;
        shafts = Puzzle(2, steering, CardLock.Ground, new HatchBoard())
            .Tips("Pell_L4_Hint_Hatch", "Pell_L4_Hint_Hatch_2", TipPages.Hatch, TipPages.HatchMore);
        shafts.Says(shafts.Manager.OnPuzzleOpened, "Pell_L4_Shafts");
        shafts.Solved.Calls(script.BG3_PuzzleCompleted);

        ReadTheFile(up);
    }
}

/// <summary>The dumb waiter, its main switch, and a slate: something for 48 was on its way down.</summary>
internal sealed class DumbWaiter() : CloseUp(HotelLight.Kitchen)
{
    private static readonly SKRect Hole = new(130, 90, 790, 800), Box = new(900, 460, 1180, 800);
    private static readonly DumbWaiter View = new();
    public static Painting Ground { get; } = View.Background("dumb-waiter");
    public static Painting Car { get; } = View.Part("dumb-waiter-car");
    public static Painting File { get; } = View.Part("dumb-waiter-file");
    public static Painting Shutter { get; } = View.Part("dumb-waiter-shutter");
    public static Painting SwitchOff { get; } = View.Part("dumb-waiter-switch-off");
    public static Painting SwitchOn { get; } = View.Part("dumb-waiter-switch-on");
    public static Painting Steering { get; } = View.Part("dumb-waiter-steering");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole.Shrink(-20), HotelMaterials.CreamTile, 230, 165, 8, 0.5f, 0.1f, 8);
            p.Plate(Hole.Shrink(-40), Material.Steel, 20, 9);
            p.Blend(Hole, new(34, 30, 42), new(54, 46, 54));
            foreach (var x in new[] { 300f, 620 })
                p.Line(x, 90, x, 800, new(150, 130, 96), 11);
            p.Hollow(Hole, 80);
            p.Form(new SKRect(880, 70, 1200, 370), Material.Oak, 16);
            p.Fill(new SKRect(906, 96, 1174, 344), new SKColor(44, 54, 58));
            p.Text("48", 1000, 270, 140, new(232, 236, 226));
            p.Line(1126, 150, 1126, 280, new(232, 236, 226), 10);
            p.Line(Paths.Parse("M1098 250L1126 286L1154 250"), new(232, 236, 226), 10);
            p.Plate(Box, Material.Iron.Lit(0.3f), 20, 8);
        });
        s.Apart("dumb-waiter-car", p =>
        {
            p.Form(new SKRect(170, 130, 750, 780), Material.Oak.Lit(0.1f), 12);
            p.Planks(new SKRect(200, 160, 720, 740), Material.Oak.Lit(-0.2f), 130, upright: true);
            p.Hollow(new SKRect(200, 160, 720, 740), 50);
            p.Form(new SKRect(200, 690, 720, 750), Material.Oak.Lit(0.1f), 4);
        });
        s.Apart("dumb-waiter-file", p => p.Put(HotelItems.File with { Turn = -8 }, 460, 720, 430, Footing.Hanging));
        s.Apart("dumb-waiter-shutter", p => p.Slats(Hole, Material.Steel, 64));
        s.Apart("dumb-waiter-switch-off", p => Switch(p, isOn: false));
        s.Apart("dumb-waiter-switch-on", p => Switch(p, isOn: true));
        s.Apart("dumb-waiter-steering", p =>
        {
            p.Plate(new SKRect(290, 270, 630, 610), Material.Brass, 170, 9);
            foreach (var turn in new[] { 0f, 90, 180, 270 })
                using (p.At(460, 440, turn))
                    p.Form("M-44 -70L0 -134L44 -70L20 -70L20 -42L-20 -42L-20 -70Z", new(Knobs.Claret, Grain.None, Gloss: 0.3f),
                        5, 5);
            p.Later(q => q.Glow(460, 440, 260, new(255, 200, 120), 0.3f));
        });
    }

    private static void Switch(Painter p, bool isOn)
    {
        p.Lever(new SKRect(980, 490, 1100, 700), isOn);
        p.Ball(1040, 750, 20, new(isOn ? new(120, 240, 140) : new(120, 62, 56), Grain.None, Gloss: 0.4f));
        if (isOn)
            p.Later(q => q.Glow(1040, 750, 100, new(120, 255, 140), 0.7f));
    }
}
