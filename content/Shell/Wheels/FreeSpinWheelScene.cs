/*
 * Lays out the page of the free wheel, with a panel beside it for tickets, countdown and button.
 * Build makes the parts and hands them to the FreeSpinWheel script, which is turned through
 * RotateWheel, as the entries of States show. The two bursts are made ready but stay idle at
 * first.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Wheels;

/// <summary>The wheel, and beside it how many turns are left.</summary>
public sealed class FreeSpinWheelScene : PageScene<FreeSpinWheel>
{
    private const int MostTickets = 6;
    private const float PanelWidth = 560;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["turning"] = When(wheel => wheel.RotateWheel()),
        ["empty"] = When(wheel =>
        {
            // A single turn has to be in store before RotateWheel is called; the other state takes
            // the count as it finds it.
            DataManager.Instance.gameData.FreeSpinCount = 1;
            wheel.RotateWheel();
        }),
    };

    protected override void Build(SceneObject page, FreeSpinWheel script)
    {
        page.Head("Wheel", opensInLevels: true, isClear: true);
        // Disc has its piles painted by the same PrizeOf, so figure and pile agree. At 268 from
        // the middle the figure clears the piles, whose farthest coin is put at 168.
        script.Wheel = page.Wheel(WheelPaintings.Disc, Use, (side, field) =>
            side.Write($"{FreeSpinWheel.PrizeOf(field)}", TextStyles.Figure.At(60).Centred() with { Shadow = 0.8f }).At(Side.Middle, 0, 268, 200, 76));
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
        // With PlaysWhenShown off, showing the page doesn't set it off; the script holds it until
        // it is wanted.
        var burst = page.Put<Particles>($"burst {preset}").At(Side.Middle, -330, 250, 10, 10);
        (burst.Preset, burst.PlaysWhenShown) = (preset, false);
        return burst;
    }
}
