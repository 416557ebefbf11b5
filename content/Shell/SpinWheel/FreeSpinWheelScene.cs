/*
 * Lays out the page of the free wheel: the wheel with lamps and tongue on the left, a panel with
 * tickets, countdown and button on the right. Build makes the parts and hands them to the
 * FreeSpinWheel script. Wheel composes the wheel itself, and Picture puts each painting in place
 * without letting it take hits. The entries of States drive the finished script through
 * RotateWheel.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell.SpinWheel;

/// <summary>The wheel, and beside it how many turns are left.</summary>
public sealed class FreeSpinWheelScene : PageScene<FreeSpinWheel>
{
    private const int LampCount = 24, MostTickets = 6;
    private const float PanelWidth = 560;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["turning"] = When(wheel => wheel.RotateWheel()),
        ["empty"] = When(wheel =>
        {
            // Set before the call, so that the turn begins with a single one left.
            DataManager.Instance.gameData.FreeSpinCount = 1;
            wheel.RotateWheel();
        }),
    };

    protected override void Build(SceneObject page, FreeSpinWheel script)
    {
        page.Head("Wheel", opensInLevels: true);
        script.Wheel = Wheel(page.AddChild("wheel").At(Side.Middle, -330, -52, 900, 900));
        var panel = page.Panel(PanelWidth, 560).At(Side.Middle, 520, -52, PanelWidth, 560);
        var rows = panel.Field!.Column(22, new(44, 44, 44, 44));
        rows.Write("Wheel_Text", TextStyles.Body.At(28).Centred().Shrinking(0.7f) with { WrapsFirst = true }).Sharing();
        var tickets = rows.Row(6, align: Align.Center).Sized(440, 76);
        for (var i = 0; i < MostTickets; i++)
            script.Tickets.Add(tickets.Thing(Things.Ticket).Sized(72, 72));
        var place = rows.AddChild("countdown").Sized(440, 60);
        var countdown = place.Row(14, align: Align.Center);
        countdown.Symbol(Signs.Watch, Palette.Moon).Sized(40, 40);
        script.SpinOverCountdown = countdown.Add<DayCountdown>();
        script.SpinOverCountdown.Text = countdown.Write("", TextStyles.Figure.At(36), Palette.Moon).Sized(180, 60);
        script.SpinWheelButton = rows.Button("Pell_Common_Spin", plate: Plate.Main, size: 44).Sized(440, 116);

        (script.Coins, script.Confetti) = (Burst(page, ParticlePreset.Coins), Burst(page, ParticlePreset.Confetti));
    }

    private static Particles Burst(SceneObject page, ParticlePreset preset)
    {
        // Stands at the same -330 across as the wheel, and doesn't start by itself when the page
        // appears.
        var burst = page.Put<Particles>($"burst {preset}").At(Side.Middle, -330, 250, 10, 10);
        (burst.Preset, burst.PlaysWhenShown) = (preset, false);
        return burst;
    }

    private PrizeWheel Wheel(SceneObject place)
    {
        place.Add<FixedSides>();
        var wheel = place.Add<PrizeWheel>();
        Picture(place, WheelPaintings.Ring);
        // The figures are written as children of the disc, so they go round with it; lamps and
        // tongue are children of place and stay still.
        wheel.Wheel = Picture(place, WheelPaintings.Disc).Object;
        for (var field = 1; field <= PrizeWheel.Fields; field++)
        {
            var side = wheel.Wheel.AddChild($"field {field}").At(Side.Middle, 0, 0, 10, 10);
            // Fields count from 1, so the first keeps angle 0, at the top. The figure's offset of
            // 268 turns with its side, which brings it onto its own field.
            side.LocalAngle = -(field - 1) * PrizeWheel.FieldDegrees;
            side.Write($"{FreeSpinWheel.PrizeOf(field)}", TextStyles.Figure.At(60).Centred() with { Shadow = 0.8f }).At(Side.Middle, 0, 268, 200, 76);
        }
        for (var i = 0; i < LampCount; i++)
        {
            // Lamps stand 360 / 24 = 15 degrees apart, and the half step puts the first at 7.5.
            // Sine goes to x and cosine to y, so angles run from the top.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / LampCount);
            var lamp = Picture(place, WheelPaintings.Lamp);
            lamp.Object.AddBox().Offset = new((WheelPaintings.Rim - 36) * sin, (WheelPaintings.Rim - 36) * cos);
            // Every other lamp starts lit: 0, 1, 0, 1. With an odd LampCount the last and the
            // first would match.
            lamp.Opacity = i % 2;
            wheel.Lamps.Add(lamp);
        }
        var tongue = Picture(place, WheelPaintings.Tongue);
        tongue.Object.AddBox().Pivot = new(0.5f, 0.65f);
        tongue.Object.AddBox().Offset = new(0, WheelPaintings.Rim - 2);
        wheel.Tongue = tongue.Object;
        return wheel;
    }

    private Image Picture(SceneObject parent, Painting painting)
    {
        var picture = parent.Put<Image>(painting.Name).At(Side.Middle, 0, 0, painting.Width, painting.Height);
        (picture.Picture, picture.TakesHits) = (Use(painting), false);
        return picture;
    }
}
