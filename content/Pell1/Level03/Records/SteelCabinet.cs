using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtSteelCabinet()
    {
        var cabinet = ZoomShot(20, records.Area("steel cabinet", 1185, 340, 200, 465), SteelCabinet.Ground);
        var open = StepsIn(20, cabinet);
        var key = cabinet.Collectable(DeskKey, SteelCabinet.Key).Hidden();
        var door = cabinet.Part(SteelCabinet.Door);
        var card = cabinet.Part(SteelCabinet.Card).Hidden();
        var flap = cabinet.Part(SteelCabinet.FlapShut);
        var hole = SKRectI.Round(SteelCabinet.Flap);
        var flags = ZoomShot(25, cabinet.Area("flag lock", hole).Hidden(), FlagLock.Ground);
        open.Drop(AccessCard, SKRectI.Create(160, 210, 360, 230)).Says(Line(43)).Sounds(HouseSounds.LockNotch)
            .Plays(0.9f, clip => clip.Appear(card, until: 0.3f).Vanish(flap, 0.5f)).Shows(flags)
            .Started.Calls(Hub.AddCustomStringToSaveData, "AcessCardInventory");
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(key).Vanish(door).Vanish(card))
            .Hides(flags);
        var keypad = new FlagKeypad();
        flagLock = Riddle(3, flags, keypad).Tips(free: -1, paid: 5).Lacks("Pell_L3_NoCode_Flags");
        flagLock.Solved.Calls(script.SolvingCompletedBG6);
        script.SolvingBG6Clue = keypad.Board;
    }
}

/// <summary>It wants a card first. Then a flap opens, and it wants to know about flags.</summary>
internal sealed class SteelCabinet() : CloseUp(QuayLight.Records)
{
    /// <summary>The flap, and behind it the lock.</summary>
    public static readonly SKRect Flap = new(640, 190, 1080, 470);

    private static readonly Material Steel = Material.Steel.Of(new(128, 132, 156));

    private static readonly SteelCabinet View = new();
    public static Painting Ground { get; } = View.Background("cabinet");
    public static Painting Key { get; } = View.Part("cabinet-key");
    public static Painting Door { get; } = View.Part("cabinet-door");
    public static Painting FlapShut { get; } = View.Part("cabinet-flap");
    public static Painting Card { get; } = View.Part("cabinet-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Steel.Lit(-0.62f));
            p.Hollow(Whole, 90);
            p.Form(new SKRect(-20, 640, 1280, 690), Steel.Lit(-0.2f), 4);
            p.Put(Finds.Books, 280, 642, 200);
            p.Plate(new SKRect(560, 560, 900, 660), Material.Velvet.Of(new(104, 40, 66)), 14, 5);
        });
        s.Apart("cabinet-key", p => p.Put(QuayProps.DeskKey with { Turn = 8 }, 730, 634, 62, Footing.Lying));
        s.Apart("cabinet-door", p =>
        {
            var door = Whole.Shrink(-20);
            p.Form(door, Steel, 4);
            p.Panel(Whole.Shrink(46), Steel.Lit(0.05f), 12);
            var reader = new SKRect(160, 210, 520, 440);
            p.Plate(reader, Steel.Lit(-0.34f), 22, 8);
            p.Fill(new SKRect(210, 316, 470, 340), Tone.Shade, 8);
            p.Ball(440, 256, 15, new(new(255, 90, 70), Grain.None));
            p.Form(new SKRect(300, 560, 340, 780), Material.Steel.Lit(0.1f), 16, upright: true);
            p.Fill(Flap, new(28, 28, 44), 10);
            p.Hollow(Flap, 24, 10);
            for (var i = 0; i < 4; i++)
            {
                p.Form(Paths.Rect(Flap.Left + 36 + i * 98, Flap.Top + 118, 76, 126), Material.Brass, 12);
                p.SignalFlag(Paths.Rect(Flap.Left + 40 + i * 98, Flap.Top + 34, 68, 56), new[] { 5, 1, 8, 3 }[i]);
            }
        });
        s.Apart("cabinet-flap", p =>
        {
            p.Plate(Flap.Shrink(-10), Steel.Lit(0.1f), 12, 8);
            p.Engrave("game-icons:flying-flag", Flap.MidX, Flap.MidY, 130, new(70, 74, 102), 0, 2);
        });
        s.Apart("cabinet-card", p => p.Put(QuayProps.AccessCard with { Turn = 90 }, 340, 500, 200, Footing.Lying));
    }
}

/// <summary>The steel of the cabinet, behind its lock.</summary>
internal sealed class FlagLock() : CloseUp(QuayLight.Records)
{
    private static readonly FlagLock View = new();
    public static Painting Ground { get; } = View.Background("flag-lock");

    protected override void Arrange(Scenery s) =>
        s.OnBack(p => p.Panel(Whole.Shrink(-30), Material.Steel.Of(new(112, 114, 138)), 16));
}

/// <summary>The code of the steel cabinet. Each flag stands for a figure.</summary>
public sealed class FlagKeypad() : Keypad(Code, "SolvingCompletedBG6", hint: 127)
{
    private const string Code = "5183";

    protected override Painting Plate { get; } =
        PlateOf("flag-keypad-plate", QuayLight.Records, Material.Steel.Lit(-0.1f), Code.Length,
        (p, i, x, y) => p.SignalFlag(SKRect.Create(x - 48, y - 36, 96, 72), Code[i] - '0'));
}
