/*
 * Lets the player find a screwdriver under the sewing tin in the repair drawer. AtRepairDrawer
 * hangs the close-up on the room it is given, which is the hidden group made in Tools, so the
 * drawer can't be opened before that group is shown. RepairDrawer paints the ground, the tin and
 * the screwdriver as separate pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtRepairDrawer(Place room)
    {
        var drawer = ZoomShot(15, room.Area("repair drawer", BreakfastRoom.RepairDrawer), RepairDrawer.Ground);
        drawer.Area("string and corks", 190, 200, 220, 460).AlsoTouchedAt(SKRectI.Create(860, 200, 220, 460))
            .Says("Pell_L10_Mending");
        var open = StepsIn(11, drawer);
        var screwdriver = drawer.Collectable(Screwdriver, RepairDrawer.Screwdriver).Hidden();
        // Made after the screwdriver, so that it lies on top. The click shows the screwdriver
        // first and lets the tin fade away over it.
        var tin = drawer.Part(RepairDrawer.Tin);
        open.Click(tin).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Show(screwdriver).Vanish(tin));
    }
}

/// <summary>The drawer for repairs: string, corks, a sewing tin.</summary>
internal sealed class RepairDrawer() : CloseUp(PensionLight.Breakfast)
{
    private static readonly RepairDrawer View = new();
    public static Painting Ground { get; } = View.Background("repair-drawer");
    public static Painting Screwdriver { get; } = View.Part("repair-screwdriver");
    public static Painting Tin { get; } = View.Part("repair-tin");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, PensionLight.Navy.Lit(0.2f), new(170, 120, 92));
            p.Put(Spares.Twine(new(206, 176, 120)), 330, 430, 210, Footing.Lying);
            // Three corks lie on the right and one on the left, within the two areas that answer
            // to "string and corks". Move a cork out of them and it no longer speaks.
            foreach (var (x, y, turn) in new[] { (960f, 300f, 20f), (1010, 350, -40), (940, 390, 70), (260, 590, -20) })
                using (p.At(x, y, turn))
                    p.Form("M-22 -30L22 -30L17 32L-17 32Z", new(new(206, 154, 104), Grain.Stone, 0.4f), 4, 4);
            p.Put(Spares.Tape(new(92, 140, 120)), 950, 610, 120, Footing.Lying);
            p.Form(new SKRect(430, 250, 830, 610), Material.Iron.Of(new(70, 110, 160)), 40);
            p.Fill(new SKRect(452, 272, 808, 588), new(206, 196, 180), 26);
            p.Hollow(new SKRect(452, 272, 808, 588), 30, 26);
            p.Put(Finds.Thread, 520, 540, 110, Footing.Lying);
        });
        s.Apart("repair-screwdriver", p => p.Put(PensionThings.Screwdriver with { Turn = 64 }, 650, 600, 330, Footing.Lying));
        s.Apart("repair-tin", p =>
        {
            // Reaches 14 beyond the open box of the ground on each side (416 against 430, 844
            // against 830), and so hides it, with the thread and the screwdriver, until it is
            // clicked.
            p.Form(new SKRect(416, 236, 844, 624), Material.Iron.Of(new(88, 132, 186)), 44);
            p.Line(Paths.Box(new SKRect(444, 264, 816, 596), 28), new(246, 222, 150), 7);
            p.Print("game-icons:sewing-needle", 630, 430, 210, new(250, 240, 214));
        });
    }
}
