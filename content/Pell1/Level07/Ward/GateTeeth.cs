/*
 * Sets up the ward's gate and the riddle that opens it: four sliding bars that must match the
 * tooth lengths in ClinicItems.Teeth. Gate builds the hidden way into the records room, the zoom
 * shot and the riddle, then the step that swaps closed bars for the open gate. GateTeeth paints
 * the ground of the zoom shot. TeethBoard paints the plate and bars, and gives each bar its range,
 * its answer and two arrows. Slot places both the painted slots and the live ones, so they can't
 * drift apart.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>It bites, and it has no keyhole. Its key has teeth.</summary>
    private void Gate()
    {
        // The zoom shot and the way through share this rectangle. Only one of them is meant to
        // take the touch: the way stays hidden until the opening step hides the zoom shot and
        // shows it.
        var place = SKRectI.Create(206, 200, 190, 740);
        var (bars, open) = (ward.Part(WardRoom.GateBars), ward.Part(WardRoom.GateOpen).Hidden());
        intoRecords = LeadsOn(ward.Way("into the records room", records, place.Left, place.Top, place.Width, place.Height), 0)
            .Hidden();
        var teeth = ZoomShot(19, ward.Area("gate", place), GateTeeth.Ground);
        teeth.Greets(Line(20)).Refuses("Pell_L7_BothHaveTeeth", GateKey);
        gateLock = Riddle(6, teeth, new TeethBoard(), tips: 12);
        gateLock.Solved.Calls(script.BG4DoorOpen);
        (script.gateTeeth, script.unknownTeeth) = (gateLock.Manager,
            gateLock.CoveredBy(teeth.Area("key not seen yet", 60, 40, 1140, 780).Says("Pell_L7_NoCode_Teeth")));
        // The two fades overlap, so the open gate is already coming in while the bars are still
        // going.
        StepsOn(20, ward.Group("gate opens")).Automatic().Sounds(ClinicSounds.BarsSlide)
            .Plays(1.6f, clip => clip.Vanish(bars, 0.2f, 1.4f).Appear(open, 0.4f, 1.5f))
            .Hides(teeth).Shows(intoRecords).Completed.Says(Line(38));
        InnerPanel(8, GateKey, ThingPanel.Ground).Part(ThingPanel.GateKey);
    }
}

/// <summary>Four bars like teeth. A swallow sits at their left.</summary>
internal sealed class GateTeeth() : CloseUp(ClinicLight.Ward)
{
    private static readonly GateTeeth View = new();
    public static Painting Ground { get; } = View.Background("gate-teeth");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blend(Whole, new(30, 52, 92), new(62, 92, 138), new(30, 52, 92));
        p.Sculpt((c, plan) =>
        {
            for (var i = 0; i < 4; i++)
            {
                // Bars repeat every 218. The teeth start 18 above a bar's lower edge, at 122
                // against 140, so no gap shows between them.
                plan.Slab(c, Paint, new SKRect(-40, 20 + i * 218, 1300, 140 + i * 218), -4, 2, 2);
                for (var tooth = 0; tooth < 6; tooth++)
                    plan.Slab(c, Tooth, Paths.Rect(70 + tooth * 208, 122 + i * 218, 110, 68), -3, 1, 1.8f);
            }
        });
    });

    /// <summary>Gums and teeth, so to speak.</summary>
    internal static readonly Material Paint = ClinicLight.Enamelled(new(104, 166, 150)), Tooth = Makings.Glaze(new(234, 226, 200));
}

/// <summary>Four bars hang out of the gate, and slide. They want to be as long as the teeth of its key.</summary>
public sealed class TeethBoard : SolvingDesign
{
    /// <summary>
    /// High leaves room for five lengths and 30 to spare: 5 * 74 + 30 = 400.
    /// </summary>
    private const int Step = 74, Wide = 112, High = Step * 5 + 30;

    private static readonly Material Lips = ClayPlates.Matt(new(204, 74, 76)), Gums = ClayPlates.Matt(new(240, 158, 146));

    private static readonly Painting Plate = BoardPlate.Of("teeth-board-plate", ClinicLight.Ward, p =>
    {
        var plate = new SKRect(120, 60, 1140, 800);
        p.Shadow(plate.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Lips, plate, 46, Gums);
            // The sign of deep picks the lip. The upper one has its sides raised to about 74 and
            // its middle lowered to 94, while the lower one sinks to about 792 in the middle.
            foreach (var (y, deep) in new[] { (84f, -26f), (776, 26) })          // an upper lip with its dip, and a full lower one
                plan.Bend(c, Lips.Lit(0.1f), 40, (220, y, 3), (480, y + deep * 0.4f, 4), (630, y + (deep < 0 ? 10 : deep * 0.6f), 4), (780, y + deep * 0.4f, 4), (1040, y, 3));
            for (var i = 0; i < 4; i++)
            {
                var slot = SKRect.Create(Slot(i).Left, Slot(i).Top, Wide, High);
                plan.Slab(c, Makings.Glaze(new(96, 28, 50)), slot, 1, 1.9f, 0.2f);
                plan.Window(c, Gums.Lit(0.16f), slot, 16);
            }
            // Somebody had measured: one line for each length.
            for (var length = 1; length <= 5; length++)
                plan.Bend(c, Makings.Glaze(Makings.Navy), 3.4f, (296, Slot(0).Top + length * Step, 1.9f), (1050, Slot(0).Top + length * Step, 1.9f));
            // The shank of a key, and its bow.
            plan.Slab(c, Material.Brass, new SKRect(250, 166, 1084, 234), 1.4f, 5.4f, 1.8f);
            foreach (var x in new[] { 300f, 1050 })
                plan.Slab(c, Material.Brass.Lit(0.14f), new SKRect(x - 10, 158, x + 10, 242), 1.4f, 6, 1);
            plan.Disc(c, Material.Brass.Lit(0.06f), 226, 198, 70, 1.4f, 5.6f, 1);
            plan.Disc(c, Makings.Glaze(new(186, 58, 62)), 226, 198, 54, 4, 6, 0.5f);
        });
        p.Swallow(226, 198, 84, new(255, 226, 150), 2);
        p.Fit(Finds.Toothbrush, 214, 560, 270);                  // who bites is looked after, too
    });

    /// <summary>It is three steps long when it hangs in the middle of its slot; the rest is behind the shank.</summary>
    private static readonly Painting Bar = Cutout.Piece("teeth-board-bar", Wide - 16, High * 2, p =>
    {
        // The picture is 800 high and its middle lies on the slot's middle, so the slot's top is
        // at 200 in the picture. Three steps more, 200 + 222 = 422, put the foot on the third
        // measuring line. The length above it keeps the slot filled when the bar slides down.
        var (middle, foot) = (Wide / 2f - 8, High / 2f + Step * 3);
        p.Sculpt(middle, foot, (c, _) =>
        {
            c.Block(GateTeeth.Tooth, new(0, -20, 0), new(8.8f, 40, 4.4f), 2);
            c.Block(GateTeeth.Tooth.Lit(-0.2f), new(0, -4.4f, 2.2f), new(5.4f, 0.8f, 0.7f), 0.3f);
        });
    }, brightness: 0.97f);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.Step, board.StepSeconds) = (LevelManager_7.TeethBoardSolved, new(0, -Step), 0.25f);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < 4; i++)
        {
            var slot = Field.Area($"slot {i}", Slot(i));
            // Cuts off what sticks out of the slot, as the bar is twice as high. The bar has to be
            // the slot's child for this.
            slot.Add<ClipArea>();
            var bar = Put("bar", Bar, new(Wide / 2f, High / 2f), takesHits: true, slot).Object;
            // Centred without an offset, so that position 0 means three steps long. The foot in
            // Bar and the 3 taken from the answer below both rely on it.
            bar.Box!.Anchor(0.5f, 0.5f).Offset = default;
            // Positions run from -2 to 2 for lengths 1 to 5, so a tooth of length 5 has the answer
            // 2 and one of length 1 has -2. Teeth needs an entry for each of the four bars, and a
            // length outside 1 to 5 would put the answer out of reach.
            var tooth = bar.Add<StepPiece>();
            (tooth.Home, tooth.Lowest, tooth.Highest, tooth.Answer) = (-2, -2, 2, ClinicItems.Teeth[i] - 3);
            var x = Slot(i).MidX;
            // The names look crossed but fit: a higher position is a longer bar, so the arrow
            // pointing up calls Down to shorten it, and the one pointing down calls Up.
            Button(Knobs.Arrow($"tooth-up-{i}", 60), new(x - 36, 714)).Clicked.Calls(tooth.Down);
            Button(Knobs.Arrow($"tooth-down-{i}", 60, 180), new(x + 36, 714)).Clicked.Calls(tooth.Up);
        }
    }

    /// <summary>
    /// Left edges at 330, 520, 710 and 900, which leaves 78 between slots. The top at 230 lies 4
    /// under the lower edge of the painted shank, so the bars seem to come out from behind it.
    /// </summary>
    private static SKRectI Slot(int number) => SKRectI.Create(330 + number * 190, 230, Wide, High);
}
