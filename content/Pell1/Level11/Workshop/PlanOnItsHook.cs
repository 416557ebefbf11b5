/*
 * Lets the player unroll a plan that hangs in the workshop. PlanOnItsHook paints the hook on its
 * wall, the rolled plan and the open one as separate pictures, and AtPlan swaps them on a click,
 * in the close-up and in the wide view. Plan draws the sheet into any rectangle it is given, in
 * units taken from its width.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtPlan()
    {
        // A rolled and an open plan also hang in the wide view. The click below changes them along
        // with the close-up, so that both tell the same story.
        var (hangs, unrolled) = (workshop.Part(WorkshopRoom.PlanOnTheWall), workshop.Part(WorkshopRoom.PlanUnrolled).Hidden());
        var hook = ZoomShot(18, workshop.Area("plan", 1236, 480, 140, 180), PlanOnItsHook.Ground).Refuses("Pell_L11_Plan");
        var unroll = StepsIn(20, hook);
        var (plan, roll) = (hook.Part(PlanOnItsHook.BreakfastPlan).Hidden(), hook.Part(PlanOnItsHook.RolledPlan));
        unroll.Click(roll).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Vanish(roll).Appear(plan)).Hides(hangs)
            .Shows(unrolled);
    }
}

/// <summary>The plan of the breakfast clock.</summary>
internal sealed class PlanOnItsHook() : CloseUp(MuseumLight.Workshop)
{
    /// <summary>Of raspberry, apricot, plum.</summary>
    internal static readonly string[] JarSigns = ["game-icons:raspberry", "game-icons:peach", "game-icons:plum"];

    /// <summary>
    /// Stands between the signs and the pictures on purpose. Static initialisers run from top to
    /// bottom: the pictures need View, and painting the plan reads JarSigns.
    /// </summary>
    private static readonly PlanOnItsHook View = new();
    public static Painting Ground { get; } = View.Background("plan-on-its-hook");
    public static Painting RolledPlan { get; } = View.Part("rolled-plan");
    public static Painting BreakfastPlan { get; } = View.Part("breakfast-plan");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, MuseumLight.Green, 210, upright: true, length: 2000);
            p.Ball(630, 56, 26, Material.Brass);
        });
        s.Apart("rolled-plan",
            p => p.Put(new Prop(Papers.Scroll(new(66, 106, 190))) { Turn = 90 }, 630, 560, 240, Footing.Hanging));
        s.Apart("breakfast-plan", p => Plan(p, new SKRect(150, 60, 1110, 820)));
    }

    /// <summary>The sun rises over raspberry, apricot, plum.</summary>
    internal static void Plan(Painter p, SKRect r)
    {
        // One unit is a 960th of the width, so here, from 150 to 1110, u is 1. Height plays no
        // part in it: the jars stand at 700 units, and a rectangle much flatter than 960 to 760
        // would lose them below its edge.
        var u = r.Width / 960;
        p.Shadow(r, 18 * u);
        p.Shape(r, new(new(206, 222, 238), Grain.Paper, 1, 0.6f), 8 * u, depth: 0.3f);
        using (var frame = Paths.Box(r.Shrink(26 * u)))
            p.Line(frame, new(66, 92, 150), 4 * u);
        using (var way = Paths.Parse("M140 560C240 120 720 120 820 560", r.Left, r.Top, u))
            p.Line(way, new(226, 150, 50), 9 * u);
        using (var head = Paths.Parse("M798 520L824 580L852 518Z", r.Left, r.Top, u))
            p.Fill(head, new(226, 150, 50));
        for (var i = 0; i < 3; i++)
        {
            // Jars and clocks stand at 220, 480 and 740 units. The index also picks the jam's
            // colour and its sign, so JamColours and JarSigns must keep the same order.
            var x = r.Left + (220 + i * 260) * u;
            p.Put(Crockery.Jar(WorkshopRoom.JamColours[i], 0.8f, JarSigns[i]), x, r.Top + 700 * u, 230 * u, Footing.Free);
            // The faces get 7, 8 and 9 from left to right. The middle one hangs 70 units higher,
            // where the arc is highest.
            p.ClockFace(x, r.Top + (i == 1 ? 330 : 400) * u, 52 * u, 7 + i);
        }
        // The arc's top lies at 480, 230. With its middle at 156 and a radius of 62 the sun ends
        // at 218, just above it.
        p.Ball(r.Left + 480 * u, r.Top + 156 * u, 62 * u, new(new(250, 190, 70), Grain.None));
        // Twelve rays, 30 degrees apart, close the circle. At already scales by u, so the lengths
        // inside are plain units: from 74 to 96, a little way off the sun's edge at 62.
        for (var i = 0; i < 12; i++)
            using (p.At(r.Left + 480 * u, r.Top + 156 * u, i * 30, u))
                p.Line(0, -74, 0, -96, new(250, 190, 70), 9);
    }
}
