/*
 * Joins the two halves of a menu and uses them as the clue to the guards' lunch box, which holds
 * the card for the laboratory. One half lies below the bench, the other at the soup pot; they can
 * be joined on the trolley or in the panel of the menu. SoupLock turns the four storeys over the
 * picture that LunchBox paints, and both take sizes and heights from the same constants, so that
 * cutouts and background meet. Solving throws off the lid and uncovers Card. The close-ups are
 * sets whose loose parts are found again by the name given to Apart.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_24;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>
    /// Null until SoupOfTheWeek has run, so whatever reads it has to come after that call.
    /// </summary>
    private Solving soups = null!;

    /// <summary>A menu in two halves, and the guards' lunch box: each storey belongs to one of them, and he gets his own soup.</summary>
    private void SoupOfTheWeek()
    {
        var bench = ZoomShot(10, corridor.Area(CorridorRoom.Bench), BelowTheBench.Ground);
        // Each boot is 180 wide and the areas of a pair touch: 205 + 180 = 385 and 690 + 180 =
        // 870.
        foreach (var left in new[] { 205, 385, 690, 870 })
            bench.Area($"boot {left}", left, 480, 180, 240).Says("Pell_L24_Boots");
        var upper = bench.Collectable(Menu, BelowTheBench.Menu);
        var trolley = ZoomShot(11, corridor.Area(CorridorRoom.Trolley), SoupPotNear.Ground).Refuses("Pell_L24_Trolley");
        // The place in Supper is the number in the text key: pot 0, bowl 1, bread 2. Reordering
        // the array would mix up the remarks.
        foreach (var (i, (what, at)) in SoupPotNear.Supper.Index())
            trolley.Area(what, at).Says($"Pell_L24_Supper_{i}");
        var joined = StepsIn(43, trolley);
        // The lower half is there twice with one painting: as something to collect, and as this
        // hidden part, which says the whole menu once the upper half lies on it.
        Thing[] both = [trolley.Part(SoupPotNear.UpperHalf).Hidden(), trolley.Part(SoupPotNear.Menu).Says("Pell_L24_WholeMenu").Hidden()];
        var lower = trolley.Collectable(OtherHalf, SoupPotNear.Menu);
        corridor.FromAfar(239, 770, 252, upper);
        corridor.FromAfar(545, 628, 159, [lower, .. both]);
        var fits = joined.Drop(Menu, lower).Sounds(HouseSounds.Paper).Shows(both).Started;
        fits.Calls(script.MenuIsJoined);
        fits.Says("Pell_L24_WholeMenu");
        // Throws if the manager is missing or does not know Menu, since the null checks are only
        // silenced here.
        Hub.InventoryObjectManager!.FindInventoryObject(Menu)!.IsWhole = true;
        var menu = InnerPanel(0, Menu, MenuPanel.Ground);
        var whole = menu.Part(MenuPanel.Rest).Hidden();
        // The other way to join them: the rest starts at 60, -90 from its place and is home at 0.5
        // s, just before the clip ends.
        StepsIn(4, menu).Drop(OtherHalf, MenuPanel.Rest).Says(Line(2)).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Show(whole).Shift(whole, 60, -90, 0, 0).Shift(whole, 0, 0, 0, 0.5f));

        var (shut, open) = (corridor.Part(CorridorRoom.Carrier), corridor.Part(CorridorRoom.CarrierOpen).Hidden());
        open.Says("Pell_L24_EmptyCarrier");
        var box = ZoomShot(16, shut, LunchBox.Ground);
        box.Area(LunchBox.Bowler).Says("Pell_L24_GuardsHat");
        var storeys = new SoupLock();
        var swing = StepsIn(13, box);
        var card = box.Collectable(Card, LunchBox.Card).Hidden();
        // Has to be set before the greeting and the clip below, which both use it.
        soups = Riddle(4, box, storeys).Tips(13, 4).Recalls("Pell_L24_NoSoup");
        box.Greets("Pell_L24_LunchBox", of: soups);
        storeys.Board.NumberOfClues.Clear();          // who knows three of four soups may guess the last
        storeys.Board.OnCompleted.Calls(script.BG3_SolvingTwoCompleted);
        // LidAt is the middle of the lid and Part wants its left upper corner, hence half the size
        // off each way, 165 and 65. The loose lid so begins where the lock showed its latch.
        var lid = box.Framed("lid flies off").Part(SoupLock.Lid, (int)SoupLock.LidAt.X - SoupLock.Lid.Width / 2, (int)SoupLock.LidAt.Y - SoupLock.Lid.Height / 2).Hidden();
        // The lock goes at once and the loose lid takes over from its latch. It slows down in a
        // short hop until 0.3 s, then speeds away until 0.8 s and is hidden at 0.82 s. The card
        // fades in from 0.2 s, while the lid is still flying.
        swing.Automatic().Sounds(CorridorSounds.LidPops).Plays(1.1f, clip => clip.Hide(soups, 0).Show(lid).Shift(lid, 30, 90, 0, 0.3f, Ease.OutQuad).Turn(lid, 30, 0, 0.3f).Shift(lid, 260, -560, 0.3f, 0.8f, Ease.InQuad).Hide(lid, 0.82f).Appear(card, 0.2f, 0.6f))
            .Hides(soups).Shows(card);
        // This hangs on the card and not on the solved lock: the closed carrier is the way into
        // the close-up, and has to stay while the card still lies in there.
        card.Hides(shut).Shows(open);
    }
}

/// <summary>Four storeys of soup, each with its guard's sign.</summary>
public sealed class SoupLock() : ShapedLock(string.Concat(CorridorClay.Packed), LevelManager_24.SoupLockSolved, hint: 60)
{
    /// <summary>
    /// In the order of CorridorClay.Soups, so a side's number is the soup's index. Angle and scale
    /// are LunchBox's own; with others the cutouts would not fit the painted carrier.
    /// </summary>
    private static readonly IReadOnlyList<Painting> Storeys = [.. CorridorClay.Soups.Select((soup, i) => Cutout.Of($"storey-with-{soup.Sign}", 320, 160, p =>
        p.PutAt(CorridorClay.Storey(i).Seen(0, LunchBox.Above), 160, 80, LunchBox.Size, Footing.Free), brightness: 0.86f))];

    public static Painting Lid { get; } = Cutout.Of("lid-of-the-soup-carrier", 330, 130, p => p.PutAt(CorridorClay.CarrierLid.Seen(0, LunchBox.Above), 165, 100, LunchBox.Size, Footing.Free), brightness: 0.86f);

    /// <summary>
    /// Half a storey above the middle of storey 0 is its upper edge, and the lid's middle sits 35
    /// pixels higher.
    /// </summary>
    public static SKPoint LidAt => new(CloseUp.Width / 2f, LunchBox.PixelOf(CorridorClay.StoreyAt(0) - CorridorClay.StoreyHigh / 2) - 35);

    protected override SoundRecipe Turns => CorridorSounds.TinTurns;

    protected override (Painting Look, SKPoint Place) Latch => (Lid, LidAt);

    /// <summary>
    /// One list for all parts, so a number means the same soup on whichever storey it is.
    /// </summary>
    protected override IReadOnlyList<Painting> SidesOf(int part) => Storeys;

    protected override SKPoint PlaceOf(int part) => new(CloseUp.Width / 2f, LunchBox.PixelOf(CorridorClay.StoreyAt(part)));

    /// <summary>
    /// A storey reaches 160 to either side, so the arrows stand 116 beyond its left edge and 72
    /// beyond its right.
    /// </summary>
    protected override (SKPoint Back, SKPoint On) ArrowsOf(int part) => (new(-276, 0), new(232, 0));
}

/// <summary>In the guards' house there is no safer place than a lunch box.</summary>
internal sealed class LunchBox() : CorridorView(780, 430, Size, Above, Far)
{
    /// <summary>
    /// Pixels to the centimetre, degrees of looking down, and distance. SoupLock reads the first
    /// two, so a change here moves both the picture and the lock.
    /// </summary>
    public const float Size = 12.4f, Above = 6, Far = 900;

    /// <summary>
    /// Height of the shelf on which the carrier stands. Heights grow downwards, so what stands on
    /// it has a negative height of its own. Looking down by 6 degrees shortens heights by the
    /// cosine: PixelOf(0) is 30 * 0.9945 * 12.4, about 370 pixels below the middle, and
    /// PixelOf(-10) about 247.
    /// </summary>
    private const float Foot = 30;

    private static readonly LunchBox View = new();
    public static Painting Ground { get; } = View.Background("soup-carrier-near");
    public static Painting Bowler { get; } = View.Detail("hat-beside-the-carrier", Finds.Bowler);
    public static Painting Tip { get; } = Cutout.Of("tip-soup-carrier", 1008, 688, p => p.Copy(Ground, 0, 0, 0.8f), brightness: 0.8f);
    public static Painting Card { get; } = View.Part("card-in-the-carrier");

    /// <summary>How far down something of the carrier's height is in the picture.</summary>
    public static float PixelOf(float height) => CloseUp.Height / 2f + (Foot + height) * MathF.Cos(Above * MathF.PI / 180) * Size;

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Shape(c => c.Block(CorridorClay.Ink, new(0, Foot + 3, -2), new(140, 6, 44), 1.6f));
        // The storeys are painted in the order of Packed, the same one that SoupLock passes to its
        // base, so that picture and lock tell one story.
        set.Put(new(c =>
        {
            CorridorClay.CarrierFrame(c);
            foreach (var (storey, shown) in CorridorClay.Packed.Index())
                using (c.At(0, CorridorClay.StoreyAt(storey), 0))
                    c.Put(CorridorClay.Storey(shown));
            // A flat dark disc near the top of storey 0, for the eye to fall into when the lid has
            // gone. The card below is placed by the same StoreyAt(0) and moves with it.
            using (c.At(0, CorridorClay.StoreyAt(0) - 5.2f, 0))
                c.Turned(Makings.Dark, "M0 0.4L9.6 0.4L9.6 -0.4L0 -0.4Z", 0.2f);
        }), 0, Foot, 0);
        set.Put(Finds.Soup, -42, Foot, 4, 20, scale: 1.3f);
        set.Put(Finds.Bowler, 44, Foot, -4, -16, scale: 1.1f);
        set.Put(Finds.Salt, 30, Foot, 10, 0, scale: 1.1f);
        set.Apart("card-in-the-carrier", CorridorFinds.Card, 1, Foot + CorridorClay.StoreyAt(0) - 1.4f, 0, 8, 0, 9);
    }
}

/// <summary>Two pairs of boots that know each other well. In one of them somebody keeps his menu.</summary>
internal sealed class BelowTheBench() : CorridorView(440, 800, centimetre: 11, above: 14, far: 210)
{
    private static readonly BelowTheBench View = new();
    public static Painting Ground { get; } = View.Background("below-the-bench");
    public static Painting Menu { get; } = View.Part("half-a-menu");

    protected override void Build(Set set)
    {
        const float floor = 27;
        set.Reach = 14;
        set.Boards(new(new(142, 96, 74), Grain.Wood, 1, 0.5f), 0, floor, 0, 190, 120, 4, 9);
        set.Shape(c =>
        {
            // Boards lie 13 apart and are 12.4 deep, which leaves a dark gap of 0.6 between them.
            for (var i = 0; i < 3; i++)
                c.Block(CorridorClay.Ink.Lit(i % 2 * 0.08f), new(0, floor - 52, i * 13 - 13), new(150, 5, 12.4f), 1.4f);
            foreach (var side in AnimalParts.Sides)
                c.Block(CorridorClay.Ink.Lit(-0.08f), new(side * 56, floor - 25, 0), new(7, 50, 36), 1.6f);
        });
        foreach (var (x, z, turn) in new[] { (-30f, -4f, 30f), (-14, 8, 44), (30, -8, -30) })
            set.Put(Finds.Boot, x, floor, z, turn);
        // Belongs to the boot set down next, at 14 and 10: move one and the other has to follow,
        // or the menu no longer sticks out of it.
        set.Apart("half-a-menu", CorridorFinds.UpperHalf, 9.6f, floor - 24, 9, -46, 0, 3, 1.1f);
        set.Put(Finds.Boot, 14, floor, 10, -14);
        set.Put(Set.Lying(Finds.Spoon, 50), -44, floor, 28);
        set.Put(Set.Lying(new Sculpture(c => c.Sock(Carpentry.Cloth(70, 100, 150), Carpentry.Cloth(238, 190, 84))), -70), 42, floor, 24);
    }
}

/// <summary>Peas. The other half of the menu keeps the steam in.</summary>
internal sealed class SoupPotNear() : CorridorView(660, 690, centimetre: 14, above: 28, far: 170)
{
    private static readonly SoupPotNear View = new();
    public static Painting Ground { get; } = View.Background("soup-pot-near");
    public static Painting Menu { get; } = View.Part("other-half-below-the-lid");
    public static Painting UpperHalf { get; } = View.Part("upper-half-on-the-other");

    /// <summary>What the guards have left.</summary>
    public static readonly (string Name, SKRectI At)[] Supper =
        [("pot", SKRectI.Create(240, 90, 420, 330)), ("bowl", SKRectI.Create(900, 440, 240, 200)), ("bread", SKRectI.Create(60, 400, 230, 220))];

    protected override void Build(Set set)
    {
        // The upper face of the cloth. Its block is 1.6 thick around top + 0.8, so it begins
        // exactly at top, and what stands on the table is put at that height.
        const float top = 16;
        set.Reach = 12;
        set.Shape(c =>
        {
            c.Block(CorridorClay.Ink, new(0, top + 3.4f, 0), new(100, 4, 54), 1.4f);
            c.Block(CorridorClay.Linen, new(0, top + 0.8f, 0), new(96, 1.6f, 51), 0.7f);
            c.Block(CorridorClay.Linen, new(0, top + 9, 26), new(97, 18, 3.4f), 1.4f);
        });
        set.Put(CorridorClay.SoupPot(hasLid: true), -12, top, -4, 20, scale: 1.1f);
        set.Put(Finds.Soup, 28, top, 6, 10, scale: 1.1f);
        set.Put(Finds.Ladle, 34, top, -14, -20, scale: 0.9f);
        set.Put(Finds.Loaf, -40, top, 8, 24, scale: 0.9f);
        // Both halves hang from one point and differ in their lean, 34 and 2, so they meet there
        // when the upper one is shown.
        foreach (var (name, half, leans) in new[] { ("other-half-below-the-lid", CorridorFinds.LowerHalf, 34), ("upper-half-on-the-other", CorridorFinds.UpperHalf, 2) })
            set.Apart(name, new(c =>
            {
                using (c.At(0, 0, 0, nod: -leans, roll: -7))
                    c.Put(half);
            }), -8, top - 16.6f, 15.4f, 4, scale: 0.92f);
    }
}

/// <summary>It stops in the middle of the pumpkin, as long as the rest is missing.</summary>
internal sealed class MenuPanel() : CorridorView(440, 780, centimetre: 17, above: 0, far: 300)
{
    private static readonly MenuPanel View = new();
    public static Painting Ground { get; } = View.Background("menu-near");
    public static Painting Rest { get; } = View.Part("rest-of-the-menu");

    /// <summary>On a page of help: whole, as it is read.</summary>
    public static Painting Tip { get; } = Cutout.Of("tip-soup-of-the-week", 1008, 688, p =>
    {
        p.Copy(Ground, 0, 0, 0.8f);
        // Ground lacks this half, as it is a part of its own. Its corner is scaled by the same 0.8
        // as the picture, or it would land beside its place.
        p.Copy(Rest, Rest.Area.Left * 0.8f, Rest.Area.Top * 0.8f, 0.8f);
    }, brightness: 0.8f);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Middles at -21, -7, 7 and 21 with boards 13.8 high: a joint of 0.2 shows between
            // them.
            for (var i = 0; i < 4; i++)
                c.NearBlock(CorridorClay.Ink.Lit(i % 2 * 0.05f - 0.1f), new(0, i * 14 - 21, -4), new(90, 13.8f, 4), 0.7f);
        });
        // Both halves get the same origin, so their own shapes decide where they meet; the lower
        // lies 0.2 nearer.
        set.Put(CorridorFinds.UpperHalf, 0, -2, 0);
        set.Apart("rest-of-the-menu", CorridorFinds.LowerHalf, 0, -2, 0.2f);
        set.Put(Finds.Spoon, 24, 14, 0, 0, 0, 14);
        set.Put(Finds.Salt, -24, -4, 0, 0, 0, -30);
    }
}
