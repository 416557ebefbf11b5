/*
 * Wires and paints the washstand, with a carafe to take and a drawer that hides a handkerchief.
 * AtWashstand keeps the open drawer and the handkerchief hidden until the closed drawer is
 * clicked, then swaps them in and shows the pulled drawer in the room as well. Washstand models
 * all of it from two shared measures, Top and Middle, so the closed drawer, its opening and the
 * open drawer stay in line.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtWashstand()
    {
        // Used for two areas, the close-up and the plain one called "washstand afterwards", so
        // both keep the same outline.
        var place = SKRectI.Create(215, 460, 200, 360);
        bedroom.Area("washstand afterwards", place).Says("Pell_L10_Basin").Refuses("Pell_L10_CupIsEmpty", RedCup).Refuses("Pell_L10_Sponge", WashedCup);
        var washstand = ZoomShot(0, bedroom.Area("washstand", place), Washstand.Ground).Refuses("Pell_L10_CupIsEmpty", RedCup);
        washstand.Area(Washstand.WhitePot).Says("Pell_L10_WhitePot");
        washstand.Area("basin", 410, 150, 470, 250).Says("Pell_L10_Basin");
        washstand.Area("soap", 320, 330, 160, 130).Says("Pell_L10_WashSoap");
        var pull = StepsIn(38, washstand);
        // The carafe exists twice, here and in the room. Taking this one also hides the far one.
        washstand.Collectable(Carafe, Washstand.Carafe).Hides(bedroom.Part(BedroomRoom.CarafeOnTheWashstand));
        var open = washstand.Part(Washstand.OpenDrawer).Hidden();
        // Hidden along with the open drawer, so it can't be taken while the drawer is shut.
        var handkerchief = washstand.Collectable(Handkerchief, Washstand.Handkerchief).Hidden();
        handkerchief.Taken.Says("Pell_L10_Handkerchief");
        var pulledFar = bedroom.Part(BedroomRoom.DrawerOfTheWashstand).Hidden();
        var drawer = washstand.Part(Washstand.Drawer);
        washstand.Area("ants", 1080, 320, 160, 120).Says("Pell_L10_Ants");
        // The open drawer and handkerchief are there at once, while the closed front takes 0.2 to
        // vanish over them, so no empty hole is seen in between. The room's view follows with
        // pulledFar.
        pull.Click(drawer).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(open).Show(handkerchief).Vanish(drawer, 0, 0.2f)).Shows(pulledFar);
    }
}

/// <summary>A basin, a carafe, and a small drawer.</summary>
internal sealed class Washstand() : SmallSet(PensionLight.Bedroom, centimetre: 12, above: 22, far: 140)
{
    private static readonly Washstand View = new();
    public static Painting Ground { get; } = View.Background("washstand");
    public static Painting Carafe { get; } = View.Part("washstand-carafe");
    public static Painting Handkerchief { get; } = View.Part("washstand-handkerchief");
    public static Painting Drawer { get; } = View.Part("washstand-drawer");
    public static Painting OpenDrawer { get; } = View.Part("washstand-open-drawer");
    public static Painting WhitePot { get; } = View.Detail("washstand-white-pot");

    /// <summary>Cold water, here and in the room.</summary>
    public static Sculpture Basin { get; } = new(c =>
    {
        c.Turned(White, "M0 0L7 0C8 -1 15 -4 17 -10L0 -10Z", 0.6f);
        // Cuts the hollow out of the solid bowl above, from the rim down to -2. The water in the
        // next line is a thin disc at -6, inside that hollow, so it has to come after the cut.
        c.Turned(White.Lit(-0.1f), "M0 -2C7 -3 13 -6 15.6 -12L0 -12Z", 0.4f, 0.1f, cut: true);
        c.Turned(new(new(150, 196, 214), Grain.None, 1, 0, 0.9f), "M0 -6L11.6 -6L11.6 -6.6L0 -6.6Z", 0.1f);
        c.Hoop(Glaze(new(70, 106, 176)), -10, 16.6f, 0.6f);
    });

    /// <summary>
    /// Top is the height of the stone surface, and larger values lie lower. Middle is how far right
    /// of the centre the drawer sits.
    /// </summary>
    private const float Top = -6, Middle = 19;

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(120, 72, 52)));

    protected override void Build(Set set)
    {
        var mint = PensionLight.Mint.Lit(-0.06f);
        set.Shape(c => c.PaperedWall(-24, 200, 60));
        set.Shape(c =>
        {
            // 3.2 thick around Top + 1.6, so the upper face is exactly at Top, where the basin,
            // pot, soap and carafe are put.
            c.Block(new(new(226, 220, 208), Grain.Stone, 1, 0.3f, 0.2f), new(0, Top + 1.6f, 0), new(104, 3.2f, 46), 1.2f);
            c.Block(new(new(226, 220, 208), Grain.Stone, 1, 0.3f, 0.2f), new(0, Top - 6, -21), new(104, 13, 2.4f), 1);
            c.Block(mint, new(0, Top + 24, 0), new(98, 42, 40), 1.6f);
            c.Block(mint.Lit(0.12f), new(-26, Top + 15, 20), new(38, 17, 2), 1.2f);
            // Cuts the drawer's opening, 42 wide and 17 high. It runs from depth 6 to 22, and the
            // cupboard's front is at 20, so the hole is 14 deep and open to the front.
            c.Block(mint.Lit(-0.6f), new(Middle, Top + 15, 14), new(42, 17, 16), 0.6f, cut: true);
        });
        set.Put(Basin, 2, Top, -3);
        set.Shape(c =>
        {
            // A towel over the edge, for whoever washes at night.
            var (linen, stripe) = (Cloth(new(232, 168, 84)), Cloth(new(70, 106, 176)));
            c.Block(linen, new(-30, Top - 0.3f, 16), new(24, 1, 15), 0.5f);
            // Six folds of the towel, falling from the edge of the stone. They spread a little on
            // the way down, as the lower ends are 4.2 apart and the upper ones 4.
            for (var fold = 0; fold < 6; fold++)
                c.Rod(linen, 2.4f, 2.8f, fold == 0 ? 0 : 1.6f, new(-40 + fold * 4, Top + 1.4f, 23.4f), new(-40.6f + fold * 4.2f, Top + 24, 24 + fold % 2));
            foreach (var y in new[] { 17f, 20.4f })
                c.Block(stripe, new(-30, Top + y, 26.6f), new(26, 1.8f, 1.4f), 0.5f);
        });
        set.Named("washstand-white-pot", Finds.SugarBowl, 33, Top, 0, turn: -12, scale: 1.2f);
        set.Put(Finds.Soap, -17, Top, 14, turn: 16, scale: 0.52f);
        set.Apart("washstand-carafe", PensionThings.Carafe.Sculpture!, -33, Top, 2, turn: -8, scale: 1.06f);
        set.Apart("washstand-open-drawer", new(c =>
        {
            // Moves the origin into the pulled drawer. Its sides are 26 long around depth 32, so
            // they start at 19, just inside the cupboard's front, and come out to 45. The place is
            // already in these numbers, which is why the part is set at 0, 0, 0.
            using var drawer = c.At(Middle, Top + 16, 32);
            c.Block(mint.Lit(-0.2f), new(0, 6, 0), new(38, 2, 26), 0.5f);
            foreach (var side in new[] { -1, 1 })
                c.Block(mint, new(side * 19.4f, -0.6f, 0), new(2, 13, 26), 0.6f);
            c.Block(Cloth(new(206, 178, 128)), new(0, 4.4f, 0), new(36, 1.4f, 25), 0.4f);
            c.Block(mint.Lit(0.12f), new(0, 0, 14), new(43, 16, 3), 1.4f);
            c.Ball(Brass, new(0, 0, 16.4f), 2.2f);
        }), 0, 0, 0);
        // At depth 40 it lies in the front half of the open drawer, so a change to the drawer's
        // place must move it too.
        set.Apart("washstand-handkerchief", PensionThings.Handkerchief.Sculpture!, Middle, Top + 17, 40, nod: -64,
            roll: -4, scale: 1.16f);
        set.Apart("washstand-drawer", new(c =>
        {
            // 43 by 17.6, slightly larger than the opening of 42 by 17, so the closed front covers
            // it on all sides.
            c.Block(mint.Lit(0.12f), new(Middle, Top + 15, 20.6f), new(43, 17.6f, 3), 1.4f);
            c.Block(mint.Lit(0.2f), new(Middle, Top + 15, 21.6f), new(36, 11, 2.4f), 1);
            c.Ball(Brass, new(Middle, Top + 15, 24), 2.2f);
        }), 0, 0, 0);
    }
}
