/*
 * Sets up the tea shelf, where a click on the lid of the biscuit tin uncovers the grease.
 * AtTeaShelf takes the lid, the rail and the grease as separate pieces from TeaView, which models
 * them in the same space as the shelf, so that they fit the background without further placing.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtTeaShelf()
    {
        var tea = ZoomShot(15, library.Area("tea shelf", 1250, 378, 200, 100), TeaView.Ground);
        var look = StepsIn(2, tea);
        var grease = tea.Collectable(Grease, TeaView.Grease).Hidden();
        var (lid, farLid) = (tea.Part(TeaView.Lid), library.Part(LibraryRoom.TinLid));
        // Added after grease and lid, in order of depth: the rail runs at 15.4, in front of the
        // lid, whose edge is at 11.5.
        tea.Part(TeaView.Rail);
        // The grease is shown at the start of the clip, while the lid still covers it, and comes
        // into sight as the lid slides and fades. Hides takes the lid off the tin in the room as
        // well.
        look.Click(lid).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Show(grease).Shift(lid, 0, 160, until: 0.6f).Vanish(lid, 0.25f, 0.6f)).Hides(farLid).Started.Says(Line(21));
    }
}

/// <summary>Cups with ribbons, so that none clinks, and a tin that has known biscuits.</summary>
internal sealed class TeaView() : LibraryView(1370, 420, centimetre: 17.4f, above: 20, far: 130)
{
    private static readonly TeaView View = new();
    public static Painting Ground { get; } = View.Background("tea-shelf");
    public static Painting Lid { get; } = View.Part("lid-of-the-biscuit-tin");
    public static Painting Rail { get; } = View.Part("rail-of-the-tea-shelf");
    public static Painting Grease { get; } = View.Part("grease-among-crumbs");

    protected override void Build(Set set)
    {
        const float shelf = 13;
        set.Boards(LibraryFurniture.Wood.Lit(0.06f), 0, shelf, 0, 86, 30, 3, 2);
        set.Shape(c =>
        {
            for (var i = 0; i < 2; i++)
                using (c.At(i * 12 - 35, shelf, 3 - i % 2 * 4, 36 - i * 30, scale: 1.16f))
                    LibraryFurniture.Cup(c, i);
            var tin = Makings.Glaze(new(196, 60, 48));
            // Holds to the end of the lambda, so what follows is measured from the foot of the
            // tin. The cups have to be set before it.
            using var there = c.At(21, shelf, 0);
            c.Block(tin, new(0, -8, 0), new(25, 16, 21), 2);
            // Hollows the tin: the cut reaches down to -3.5, which leaves a floor for the crumbs,
            // and up past the rim at -16, so that the top is open.
            c.Block(LibraryThings.Gold, new(0, -12, 0), new(22, 17, 18), 1.4f, cut: true);
            LibraryThings.Biscuit(c, new(0, -7, 10.9f), 5);
            foreach (var (x, z) in new[] { (-8f, 6f), (7, 6), (-7, -6) })
                c.Ball(Makings.Crust, new(x, -4, z), 0.8f);
        });
        set.Put(Finds.Teapot, -4, shelf, -4, turn: 200, scale: 0.72f);
        set.Apart("rail-of-the-tea-shelf", new(c =>
        {
            c.Rod(LibraryThings.Gold, 0.8f, 0.8f, 0, new(-42, 9, 15.4f), new(42, 9, 15.4f));
            foreach (var x in new[] { -30f, 0, 30 })
                c.Rod(LibraryThings.Gold, 0.7f, 0.7f, 0, new(x, 9, 15.4f), new(x, 14, 15.4f));
        }), 0, 0, 0);
        set.Apart("grease-among-crumbs", LibraryThings.Grease, 21, shelf - 9.4f, 0, turn: -12, scale: 1.12f);
        // Placed at the same point as the tin, with 1 unit of overhang on each side: 27 by 23 over
        // 25 by 21.
        set.Apart("lid-of-the-biscuit-tin", new(c =>
        {
            c.Block(LibraryThings.Gold, new(0, -17, 0), new(27, 4.4f, 23), 1.6f);
            c.Block(Makings.Glaze(new(196, 60, 48)), new(0, -18.6f, 0), new(24, 6, 20), 2.4f);
            c.Block(Makings.Glaze(new(196, 60, 48)), new(0, -19.6f, 0), new(22, 2, 18), 0.9f);
            c.Ball(LibraryThings.Gold, new(0, -22, 0), new System.Numerics.Vector3(2.4f, 2, 2.4f));
        }), 21, shelf, 0);
    }
}
