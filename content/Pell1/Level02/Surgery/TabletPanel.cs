/*
 * Runs the puzzle on the tablet's screen and paints the panel it is played on. The power button
 * wakes the glass, which makes the pen drive's step available; that step shows the drive in its
 * port and the recipe on the glass, and calls the level's script. The panel class paints the
 * sleeping tablet as background and the changing pieces apart, under names that match those given
 * to View.Part. Both screen pages fill the same Glass rectangle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TabletPages()
    {
        var tablet = InnerPanel(11, Tablet, TabletPanel.Ground);
        var steps = StepsIn(30, tablet, inOrder: true);
        var awake = tablet.Part(TabletPanel.Awake).Hidden();
        tablet.Part(TabletPanel.Port);
        var recipe = tablet.Part(TabletPanel.Recipe).Hidden();
        Letter(recipe, "Pell_L2_Tablet", width: 620);
        var drive = tablet.Part(TabletPanel.PenDrive).Hidden();
        var power = tablet.Part(TabletPanel.Power);
        var on = steps.Click(power).Sounds(InterfaceSounds.SwitchUp)
            .Plays(0.6f, clip => clip.Appear(awake)).Hides(power);
        // The drive is in place by 0.3 and the recipe starts at 0.4, so the plug is seen going in
        // before the page changes.
        var read = Waits(steps.Drop(PenDrive, TabletPanel.Awake).Says(Line(38)).Sounds(HouseSounds.LockNotch)
            .Plays(0.9f, clip => clip.Appear(drive, until: 0.3f).Appear(recipe, 0.4f)));
        // The step for the pen drive waits until the power step shows it, so the drive has no use
        // on dark glass.
        on.Shows(read);
        // The step hides itself when done. The script calls hang on Started, so they come as the
        // step begins and not after its clip.
        read.Hides(read).Shows(drive, recipe).Started.Calls(script.TabWithPendrive).Calls(script.MedicineBookOpen);
    }
}

/// <summary>Oriska's tablet: asleep, awake, and with the recipe.</summary>
internal sealed class TabletPanel : ItemPanel
{
    private static readonly SKRect Glass = new(130, 130, 970, 730);

    /// <summary>
    /// View has to be initialised before the paintings below, which call it in textual order.
    /// </summary>
    private static readonly TabletPanel View = new();
    public static Painting Ground { get; } = View.Background("tablet-panel");
    public static Painting Port { get; } = View.Part("tablet-panel-port");
    public static Painting PenDrive { get; } = View.Part("tablet-panel-pen-drive");
    public static Painting Awake { get; } = View.Part("tablet-panel-awake");
    public static Painting Recipe { get; } = View.Part("tablet-panel-recipe");
    public static Painting Power { get; } = View.Part("tablet-panel-power");

    protected override void Table(Painter p) => Tables.Surgery(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(new SKRect(60, 70, 1040, 790), SurgeryMaterials.MintEnamel, 60, 10);
            p.Blend(Glass, new(52, 62, 92), new(28, 32, 56));
            p.Hollow(Glass, 24);
            using var shine = Paths.Polygon(new(Glass.Left, Glass.Top), new(540, Glass.Top), new(240, Glass.Bottom),
                new(Glass.Left, Glass.Bottom));
            p.Fill(shine, SKColors.White.Fade(0.07f));
        });
        s.Apart("tablet-panel-port", p =>
        {
            p.Plate(new SKRect(980, 380, 1042, 480), SurgeryMaterials.Chrome, 10, 4);
            p.Fill(new SKRect(1018, 398, 1042, 462), Tone.Shade, 4);
        });
        s.Apart("tablet-panel-pen-drive", p =>
        {
            // The clip starts at x 1018, the left edge of the port's dark slot, and cuts off
            // whatever of the drive lies further left. Move the port, this clip and the drive
            // together.
            using var beside = p.Inside(Paths.Rect(1018, 360, 240, 140));       // its plug is in the tablet
            p.Put(Items.PenDrive with { Turn = 180 }, 1092, 466, 72, Footing.Hanging);
        });
        s.Apart("tablet-panel-awake", p =>
        {
            Page(p, new(70, 130, 150), new(40, 80, 110));
            p.Engrave("game-icons:hospital-cross", Glass.MidX, 330, 190, new(226, 250, 240), depth: 0);
            p.Engrave("game-icons:usb-key", Glass.MidX, 580, 110, new(255, 216, 120), depth: 0);
        });
        s.Apart("tablet-panel-recipe", p =>
        {
            Page(p, new(250, 250, 244), new(226, 238, 232));
            p.Fill(new SKRect(Glass.Left, Glass.Top, Glass.Right, Glass.Top + 90), SurgeryMaterials.MintEnamel.Color);
            p.Engrave("game-icons:hospital-cross", Glass.Left + 70, Glass.Top + 45, 60, new(250, 250, 244), depth: 0);
            p.Engrave("game-icons:heart-organ", Glass.Right - 70, Glass.Top + 45, 60, new(206, 66, 84), depth: 0);
        });
        s.Apart("tablet-panel-power", p =>
        {
            // The button sits midway in the strip between the glass, which ends at 730, and the
            // plate's edge at 790; with radius 24 it spans 736 to 784.
            using (var ring = Paths.Circle(550, 760, 24))
                p.Form(ring, SurgeryMaterials.PinkEnamel, 4, 4);
            p.Engrave("game-icons:power-button", 550, 760, 28, new(255, 244, 230), depth: 0);
        });
    }

    /// <summary>
    /// Covers the whole Glass, so the recipe can lie over the awake page, which the steps never
    /// hide. It also covers the shine painted on the background, hence a gloss of its own.
    /// </summary>
    private static void Page(Painter p, SKColor top, SKColor foot)
    {
        p.Blend(Glass, top, foot);
        using var page = Paths.Box(Glass);
        p.Shining(page, 0.9f);
    }
}
