/*
 * Sets up the mirror, where the basket and the cape are put in place and the dressing game is
 * played. AtMirror ties near and far pictures to two drops, reports each drop to the script, and
 * joins the game's end to what the waggon then shows. MirrorView models the table, the dummy and
 * the clip, and cuts out the parts that AtMirror shows and hides. The eighth guest's picture waits
 * for the step that comes from the tablet.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_23;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Set in AtMirror; Waggon() reads it right after that call.
    /// </summary>
    private MiniGame dressUp = null!;

    /// <summary>A table with eight hollows, a bare dummy, and a clip for the picture of a guest.</summary>
    private void AtMirror(Step listIsSeen)
    {
        var (afar, inFeathers, swallow) = (waggon.Part(WaggonRoom.AllEight).Hidden(), waggon.Part(WaggonRoom.DressedDummy).Hidden(), waggon.Part(WaggonRoom.Swallow).Says(Line(54)).Hidden());
        var mirror = ZoomShot(41, waggon.Area("mirror", 771, 200, 528, 420), MirrorView.Ground);
        // Covers the same spot as the guest's picture, which is still hidden, so the empty clip
        // has something to say until the list has been seen.
        mirror.Area("empty clip", MirrorView.EighthGuest.Area).Says(Line(71));
        var eighth = mirror.Part(MirrorView.EighthGuest).Says(Line(51)).Hidden();
        waggon.FromAfar(751, 357, width: 505, eighth);
        listIsSeen.Shows(eighth);
        var dress = StepsIn(39, mirror);
        var (eight, cape) = (mirror.Part(MirrorView.AllEight).Hidden(), mirror.Part(MirrorView.Cape).Hidden());
        // The eight pieces are refused one by one; only the basket fills the table. The drop shows
        // the pieces near and far, and the script hears of it as BasketHung.
        dress.Drop(Basket, MirrorView.TableAt).Says(Line(52)).Refuses(Line(72), FacePaint, Pins, Fan, Gloves, Shoes, Comb, Ribbon, Puff).Sounds(HouseSounds.GlassClink)
            .Plays(0.7f, clip => clip.Appear(eight, 0, 0.6f)).Shows(afar).Started.Calls(script.BG6IsDroppedAllObjectsIntheMinigameZoom, LevelManager_23.BasketHung);
        // Works like the basket but reports CapeHung, and the steps are not asked to be in order,
        // unlike those at the socket.
        dress.Drop(Cape, MirrorView.DummyAt).Says(Line(53)).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(cape, 0, 0.6f)).Shows(inFeathers).Started.Calls(script.BG6IsDroppedAllObjectsIntheMinigameZoom, LevelManager_23.CapeHung);
        var ready = mirror.Part(MirrorView.Herself).Refuses("Pell_L23_NearlyDressed").Hidden();
        dressUp = MiniGame(1, ready, DressUpView.Ground, new DressUpGame()).Tips("Pell_L23_Hint_Dress", "Pell_L23_Hint_Dress_2");
        var dressed = mirror.Part(MirrorView.Swallow).Hidden();
        dressUp.Manager.OnMiniGameCompleted.Calls(script.BG6MinigameHasCompleted);
        // The picture inside the game hangs on the same step as the one in the clip, so both turn
        // up once the list has been seen.
        listIsSeen.Shows(dressUp.Part(DressUpView.Picture).Hidden());
        // Ready starts hidden, and the script is given its object here.
        script.DressUpButton = ready.Object;
        // Closes the near view and swaps the far pictures. Owl, masked and unmasked are not made
        // in this method, so they must be set before it runs.
        script.BG6MinigameState.Hides(mirror, inFeathers, afar, cape, unmasked).Shows(owl, masked, swallow, dressed);
    }
}

/// <summary>The dressing table from near. It knows what belongs on it.</summary>
internal sealed class MirrorView() : WaggonView(1330, 330, centimetre: 8.6f, above: 20, far: 230)
{
    private const float Top = 27;

    /// <summary>In the order of their hollows.</summary>
    public static readonly Sculpture[] Eight = [WaggonFinds.FacePaint, WaggonFinds.Pins, WaggonFinds.Ribbon, WaggonFinds.Puff, Lies(WaggonFinds.Gloves, 70, 0.6f), Lies(Finds.Fan, 0, 0.8f), new(c => c.Put(WaggonFinds.DancingShoes, 0, 0, 0, scale: 0.6f)), Lies(WaggonFinds.Comb, 0, 1)];

    /// <summary>
    /// Sign i marks the hollow of Eight[i], so the two must be changed together. This order is not
    /// that of the wanted list in Waggon(), where fan and gloves come before ribbon and puff.
    /// </summary>
    private static readonly string[] Signs = ["palette", "sewing-needle", "ribbon", "powder", "gloves", "handheld-fan", "ballerina-shoes", "comb"];

    private static readonly MirrorView View = new();
    public static Painting Ground { get; } = View.Background("mirror-near");
    public static Painting AllEight { get; } = View.Part("all-eight-in-their-hollows");
    public static Painting Cape { get; } = View.Part("cape-on-the-dummy");
    public static Painting EighthGuest { get; } = View.Part("eighth-guest-in-the-clip");
    public static Painting Swallow { get; } = View.Part("swallow-looks-into-the-mirror");
    public static Painting Herself { get; } = View.Part("she-looks-into-the-mirror");

    public static readonly SKRectI TableAt = SKRectI.Create(120, 560, 700, 250), DummyAt = SKRectI.Create(850, 130, 300, 480);

    protected override void Build(Set set)
    {
        set.Put(WaggonClay.Dresser, -14, Top + WaggonClay.DresserTop, 0, scale: 1);
        set.Put(WaggonClay.Mirror, -14, Top - WaggonClay.MirrorHigh, -20);
        var bulb = WaggonClay.BulbAt(WaggonClay.DeadBulb);
        // Repeats the mirror's own position and adds the bulb's offset to it, so the dead bulb
        // must be moved along with the mirror.
        set.Shape(c => c.Ball(WaggonClay.Out, new(-14 + bulb.X, Top - WaggonClay.MirrorHigh + bulb.Y, -20 + bulb.Z), 4));
        set.Shape(c =>
        {
            for (var i = 0; i < 8; i++)
            {
                var (x, z) = Hollow(i);
                using var there = c.At(x, Top, z, 0, -90);
                c.Block(WaggonClay.Velvet, default, new(22, 16.4f, 1.6f), 2);
                c.Block(WaggonClay.Velvet.Lit(-0.3f), new(0, 0, 0.5f), new(19, 13.4f, 1), 2);
                c.Sign(Makings.Brass, Signs[i], new(0, 0, 1), 11, 0.5f);
            }
        });
        set.Put(WaggonClay.Dummy, 58, Top + WaggonClay.DresserTop + 14, 8, -14);
        set.Shape(c =>
        {
            c.Block(Makings.Brass, new(-56, -35, -6), new(8, 3, 2.4f), 0.7f);
            c.Block(Makings.Brass, new(-56, -31.4f, -5), new(4, 5, 1.4f), 0.6f);
        });
        // At 0.86 the card is about 26.7 high, so its upper edge lies near -31.3, level with the
        // smaller brass block of the clip.
        set.Apart("eighth-guest-in-the-clip", new(c => MaskedGuests.Card(c, MaskedGuests.Eighth, isTicked: false)), -56, -18, -4, 0, 0, -4, 0.86f);
        set.Apart("all-eight-in-their-hollows", new(c =>
        {
            foreach (var (i, thing) in Eight.Index())
            {
                var (x, z) = Hollow(i);
                // The odd sum gives each thing a fixed turn between -15 and 14, for instance -15,
                // 2, -11 and 6 for the first four, so they look laid down by hand but come out
                // alike each time.
                using (c.At(x, Top - 1, z, i * 17 % 30 - 15, 0, 0, 0.92f))
                    c.Put(thing);
            }
        }), 0, 0, 0);
        // Has the same position and turn as the bare dummy above, so that it covers it exactly.
        set.Apart("cape-on-the-dummy", WaggonClay.DressedDummy, 58, Top + WaggonClay.DresserTop + 14, 8, -14);
    }

    protected override void Air(Scenery s)
    {
        // Both reflections share this pane, which begins above the picture and reaches from 136 to
        // 892 across. Only the figure in it differs.
        var glass = SKRect.Create(136, -244, 756, 712);
        s.Apart("swallow-looks-into-the-mirror", p => WaggonClay.Reflect(p, glass, BallDress.Swallow));
        s.Apart("she-looks-into-the-mirror", p => WaggonClay.Reflect(p, glass, null));
    }

    /// <summary>
    /// Columns are 25 apart and centred on -14, where the dresser stands; rows are 18.4 apart.
    /// Hollow 5 is column 1, row 1, and so lies at (-26.5, 12.4).
    /// </summary>
    private static (float X, float Z) Hollow(int i) => (i % 4 * 25 - 37.5f - 14, i / 4 * 18.4f - 6);

    private static Sculpture Lies(Sculpture thing, float roll, float size) => new(c =>
    {
        using (c.At(0, 0, 0, 0, 0, 0, size))
            c.Put(Set.Lying(thing, roll));
    });
}
