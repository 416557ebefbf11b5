/*
 * Lays out the shop's wheel with a count of spins and a button beside it, and gives these parts to
 * the SpinWheel script.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Wheels;

/// <summary>The shop's wheel, with help on its fields.</summary>
public sealed class SpinWheelScene : PageScene<SpinWheel>
{
    protected override void Build(SceneObject page, SpinWheel script)
    {
        page.Head("Wheel", opensInLevels: true, isClear: true);
        // Fields count from 1 and the list from 0, hence field - 1; Prizes needs an entry for each
        // field.
        script.Wheel = page.Wheel(WheelPaintings.PlainDisc, Use, (side, field) => Write(side, SpinWheel.Prizes[field - 1]));
        var rows = page.Panel(560, 420).At(Side.Middle, 520, -52, 560, 420).Field!.Column(22, new(44, 44, 44, 44));
        var spins = rows.Row(14, align: Align.Center).Sized(440, 90).Sharing();
        spins.Thing(Things.Ticket).Sized(90, 90);
        var count = spins.Write("", TextStyles.Figure.At(48)).Sized(60, 90);
        script.SpinWheelText = count.Object.Add<Counter>();
        script.SpinWheelText.Text = count;
        script.SpinWheelButton = rows.Button("Pell_Common_Spin", plate: Plate.Main, size: 44).Sized(440, 116);
    }

    private static void Write(SceneObject side, IReadOnlyList<(StorePageID Kind, int Amount)> prizes)
    {
        for (var i = 0; i < prizes.Count; i++)
        {
            // Prizes go from the rim inwards: the first at 262, the second at 178. A third at 94
            // would reach down to 62, into the brass round the hub, which ends at 82.
            var y = 262 - i * 84;
            side.Icon(prizes[i].Kind).At(Side.Middle, 34, y, 64, 64);
            side.Write($"{prizes[i].Amount}", TextStyles.Figure.At(54).Centred() with { Shadow = 0.8f }).At(Side.Middle, -34, y, 60, 70);
        }
    }
}
