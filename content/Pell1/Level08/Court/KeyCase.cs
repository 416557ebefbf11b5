using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>Once its keyhole has turned, five hooks wait for keys.</summary>
    private ZoomShot AtKeyCase()
    {
        var swung = court.Part(CourtRoom.KeyCaseOpen).Hidden();
        var keyCase = ZoomShot(18, court.Area("key case", 1010, 800, 156, 80).Hidden(), KeyCase.Ground);
        var turn = StepsIn(12, keyCase);
        keyCase.Part(KeyCase.CasePlate);
        var key = keyCase.Part(KeyCase.CaseWhiteKey).Hidden();
        turn.Drop(WhiteKey, KeyCase.Keyhole).Says(Line(31)).Sounds(HouseSounds.LockOpens)
            .Plays(0.9f, clip => clip.Appear(key, until: 0.3f).Turn(key, 90, 0.4f, 0.8f))
            .Shows(swung).Started.Calls(script.Bg2InnerPannelKepDrop).Calls(script.Bg2KeySolvingAfterKeyDrag);
        var open = court.Area("open key case", 1010, 800, 156, 80).Hidden();
        var hooks = InnerPanel(8, open, BarPanels.Ground);
        keyHooks = Riddle(1, hooks, new HookBoard(), tips: 0);
        hooks.Opened.Says("Pell_L8_How_Hooks");
        keyHooks.Solved.Calls(script.Bg2SolvingCompleted);
        (script.keySolvingManagerBg2, script.bg2SolvingPanalBtn) = (keyHooks.Manager, open.Object);
        return keyCase;
    }
}

/// <summary>An iron plate with a moon, and in the moon a keyhole.</summary>
internal sealed class KeyCase() : CloseUp(GardenLight.Court)
{
    public static readonly SKRectI Keyhole = SKRectI.Create(430, 200, 400, 460);

    private static readonly KeyCase View = new();
    public static Painting Ground { get; } = View.Background("key-case-close-up");
    public static Painting CasePlate { get; } = View.Part("case-plate");
    public static Painting CaseWhiteKey { get; } = View.Part("case-white-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.Flags(Whole, new(630, -500), new(176, 182, 180)));
        s.Apart("case-plate", p =>
        {
            p.Plate(Paths.Rect(130, 100, 1000, 660), Material.Iron.Lit(0.12f), 40, 14);
            p.Rivets(Paths.Rect(130, 100, 1000, 660), 60, 20, Material.Steel);
            CourtThings.Moon(p, 610, 430, 210, Material.Gilt.Lit(0.2f));
            p.Keyhole(660, 430, 62, Enamel(new(240, 242, 236)));
            foreach (var (x, y) in new[] { (300f, 260f), (960, 300), (330, 600), (930, 590) })
                p.Star(x, y, 44, new(226, 226, 214));
        });
        s.Apart("case-white-key", p => p.Put(new Prop(CourtThings.WhiteKey) { Turn = 90 }, 660, 500, 130, Footing.Lying));
    }
}
