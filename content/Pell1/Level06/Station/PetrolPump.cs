using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtPump(Place atPump)
    {
        var inTheTank = atPump.Part(StationRoom.HoseInTheTank).Hidden();
        var pump = ZoomShot(8, station.Area("petrol pump", 1166, 412, 156, 390), PetrolPump.Ground);
        var fill = StepsIn(6, pump);
        var drums = Enumerable.Range(0, PetrolPump.Digits).Select(i => pump.Shutter(PetrolPump.Drum, PetrolPump.Digit(i)))
            .ToArray();
        var beside = pump.Framed("beside the pump");
        var (hose, hoseOut) = (beside.Part(PetrolPump.Hose), beside.Part(PetrolPump.HoseOut).Hidden());
        var end = beside.Part(PetrolPump.HoseEnd);
        var nozzle = beside.Part(PetrolPump.Nozzle).Hidden();
        var flap = pump.Part(PetrolPump.Flap);
        pump.Part(PetrolPump.LeverOff).Says(Line(13));
        var (slot, hanging) = (SKRectI.Create(740, 470, 220, 330), SKRectI.Create(90, 300, 260, 320));
        var onlyTheCar = pump.Group("without a car").Hidden();
        onlyTheCar.Area("lever", slot).Says("Pell_L6_NowTheCar");
        onlyTheCar.Area("nozzle", hanging).Says("Pell_L6_NowTheCar");
        var ready = pump.Group("ready").Hidden();
        ready.Part(PetrolPump.PumpSlot);
        var lever = ready.Part(PetrolPump.PumpLever).AlsoTouchedAt(slot, hanging);
        pump.Opened.Calls(script.SeePump);
        fill.Drop(Nozzle, hanging).Says(Line(11)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(nozzle))
            .Started.Calls(script.BG1CarAndCoinHasDone);
        fill.Click(flap).Sounds(HouseSounds.DrawerOpen).Plays(0.4f, clip => clip.Vanish(flap)).ThenNext();
        fill.Drop(Coin, SKRectI.Create(440, 470, 210, 180)).Later().Says(Line(12)).Sounds(InterfaceSounds.Coins)
            .Started.Calls(script.BG1CarAndCoinHasDone);
        var pull = fill.Click(lever).Hides(pump).Shows(inTheTank).ThenCloses(0.3f).Plays(3.6f, clip =>
        {
            foreach (var thing in new[] { nozzle, end })
                clip.Shift(thing, -420, -120, 0, 0.7f, Ease.InOutSine);
            clip.Vanish(hose, 0.1f, 0.4f).Appear(hoseOut, 0.2f, 0.6f)
                .Shift(lever, 0, -190, 0.7f, 1, Ease.InQuad);
            clip.At(0.9f, Sound(DesertSounds.Pump).Play);
            Counts(clip, drums[3], 38);
            Counts(clip, drums[2], 3);
        });
        pull.Started.Calls(Hub.AddCustomStringToSaveData, "ShowTasktwohasCompleted")
            .Calls(cutScenes.BG1CarpetrollFilledAndGoNextBG).Says(Line(36));
        Music(pull);
        (script.PumbBTNShow, script.OnlyTheCarLacks) = (ready.Object, onlyTheCar.Object);
    }

    /// <summary>A drum of the counter runs on by so many digits.</summary>
    private static void Counts(AnimationClip clip, SceneObject drum, int digits)
    {
        const float from = 1, seconds = 2.4f;
        for (var done = 0; done < digits; done += 10)
        {
            var (begins, ends) = (from + seconds * done / digits, Math.Min(done + 10, digits));
            clip.Shift(drum, 0, 0, begins, begins)
                .Shift(drum, 0, (ends - done) * PetrolPump.DigitHeight, begins, from + seconds * ends / digits, Ease.Linear);
        }
    }
}

/// <summary>A hose without an end, a flap for a coin, and a lever that waits.</summary>
internal sealed class PetrolPump() : CloseUp(DesertLight.Noon)
{
    /// <summary>How many digits there are, and the window of each.</summary>
    public const int Digits = 4, DigitWidth = 100, DigitHeight = 104;

    private static readonly PetrolPump View = new();
    public static Painting Ground { get; } = View.Background("petrol-pump-close-up");
    public static Painting Hose { get; } = View.Part("pump-hose");
    public static Painting HoseOut { get; } = View.Part("pump-hose-out");
    public static Painting HoseEnd { get; } = View.Part("pump-hose-end");
    public static Painting Nozzle { get; } = View.Part("pump-nozzle");
    public static Painting Flap { get; } = View.Part("pump-flap");
    public static Painting LeverOff { get; } = View.Part("pump-lever-off");
    public static Painting PumpSlot { get; } = View.Part("pump-slot");
    public static Painting PumpLever { get; } = View.Part("pump-lever");

    public static SKRectI Digit(int index) => SKRectI.Create(470 + index * 120, 288, DigitWidth, DigitHeight);

    /// <summary>0 to 9 and 0 again, one below the other.</summary>
    public static Painting Drum { get; } = Cutout.Of("pump-drum", DigitWidth, 11 * DigitHeight, p =>
    {
        p.Fill(new SKRect(0, 0, DigitWidth, 11 * DigitHeight), new SKColor(236, 228, 206));
        for (var i = 0; i < 11; i++)
        {
            p.Text($"{i % 10}", 50, i * DigitHeight + 80, 84, new(48, 36, 50));
            p.Line(0, i * DigitHeight, DigitWidth, i * DigitHeight, new SKColor(120, 104, 104).Fade(0.5f), 3);
        }
    }, brightness: 0.95f);

    protected override void Arrange(Scenery s)
    {
        var red = new SKColor(206, 62, 50);
        s.OnBack(p =>
        {
            p.Blend(Whole, new(206, 216, 206), new(236, 210, 160), new(216, 172, 116));
            p.Ball(700, -40, 270, DesertThings.Enamel(DesertCars.Cream));
            p.Cut("drop", 700, 70, 190, red, 4);
            p.Form("M360 250C370 190 1030 190 1040 250L1060 880L340 880Z", DesertThings.Enamel(red), 10, 18);
            var window = Paths.Rect(440, 270, 520, 140);
            p.Form(window.Shrink(-14), Material.Steel.Lit(0.4f), 14);
            p.Fill(window, new(40, 42, 58), 8);
            var slot = Paths.Rect(440, 470, 210, 180);
            p.Plate(slot, Material.Brass, 14, 6);
            p.Fill(Paths.Rect(536, 500, 18, 118), Tone.Shade, 8);
            Slot(p);
        });
        s.Apart("pump-hose", p => p.Strand("M340 820C240 900 130 760 170 620C190 550 220 520 226 470", new(44, 40, 56), 56));
        s.Apart("pump-hose-out", p => p.Strand("M340 820C260 850 200 690 120 660C70 640 20 640 -40 650", new(44, 40, 56), 56));
        s.Apart("pump-hose-end", p => p.Form(Paths.Rect(188, 420, 78, 60), Material.Brass, 10));
        s.Apart("pump-nozzle", p => p.Put(new Prop(DesertThings.Nozzle) { Turn = -24 }, 236, 470, 230, Footing.Free));
        s.Apart("pump-flap", p =>
        {
            p.Form(Paths.Rect(448, 478, 194, 164), Material.Brass.Lit(0.12f), 12);
            p.Put(new Prop(DesertThings.Coin), 545, 626, 130, Footing.Lying);
            foreach (var x in new[] { 480f, 590 })
                p.Hinge(Paths.Rect(x, 466, 38, 20));
        });
        s.Apart("pump-lever-off", p => Lever(p, 730, red));
        s.Apart("pump-slot", Slot);
        s.Apart("pump-lever", p =>
        {
            Lever(p, 540, new(74, 176, 100));
            p.Later(q => q.Glow(850, 540, 130, new(140, 255, 160), 0.5f));
        });
    }

    private static void Slot(Painter p)
    {
        p.Form(Paths.Rect(740, 470, 220, 330), Material.Iron.Lit(0.15f), 16);
        p.Fill(Paths.Rect(836, 500, 28, 270), Tone.Shade, 12);
    }

    private static void Lever(Painter p, float y, SKColor grip)
    {
        p.Form(Paths.Rect(806, y - 20, 88, 40), Material.Steel.Lit(0.3f), 14);
        p.Ball(850, y, 48, DesertThings.Enamel(grip));
    }
}
