/*
 * Sets up a close-up of a tin elephant money bank and models the scenery it shows. AtTinBank lays
 * touch areas and hidden parts over the view, then ties them to steps: a card dropped at the head
 * brings up the keypad, and an automatic step in the same group brings out drawer and money and
 * puts the keypad away. TinBank builds the shapes, and its paintings are found by the same names
 * that Build gives them, so a name must be changed in both places. The field office must be set
 * before AtTinBank runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>
    /// Null until AtTinBank assigns it, so nothing may read it before that call.
    /// </summary>
    private Solving keypad = null!;

    /// <summary>A tin elephant for children. Her savings are twelve years old.</summary>
    private void AtTinBank()
    {
        var bank = ZoomShot(5, office.Area("tin elephant", 925, 636, 190, 241), TinBank.Ground).Refuses("Pell_L18_TooThick", Purse);
        bank.Area("balloon", 965, 60, 280, 440).Says("Pell_L18_Balloon");
        bank.Area("small weight", 965, 580, 160, 120).Says("Pell_L18_Balloon");
        bank.Area("ruler", 140, 145, 130, 605).Says("Pell_L18_Ruler");
        var cash = StepsIn(5, bank);
        var asleep = bank.Part(TinBank.Asleep).Says(Line(59));
        var awake = bank.Part(TinBank.Awake).Hidden();
        // Waking hangs on a step of another group, not on the card.
        Step(3, 1).Hides(asleep).Shows(awake);
        var card = bank.Part(TinBank.CardInEar).Hidden();
        var drawer = bank.Part(TinBank.Drawer).Hidden();
        var money = bank.Collectable(Money, TinBank.Money).Hidden();
        var keys = new AnimalKeys();
        keypad = Lock(0, bank, keys, script.aftercompletedAtmSolving, tips: 0);
        keypad.Hidden();
        // The card fades from 0.8 to 1 while it is still sliding from 0.4 to 1, so it seems to be
        // swallowed on the move.
        var insert = cash.Drop(Card, TinBank.Ears).Later().Says(Line(8)).SaysFirst(Line(59)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Appear(card, 0, 0.2f).Shift(card, 26, 0, 0.4f, 1).Vanish(card, 0.8f, 1)).Shows(keypad);
        insert.Completed.Says(Line(9));
        keys.Field.Require<OrderBoard>().Refused.Calls(Hub.ShowAlphaText, "Pell_L18_StillAsleep");
        bank.Greets(Line(9), of: keypad);
        // The drawer is in place at 0.4, just when the money begins to appear, so the money never
        // hangs in the air.
        cash.Automatic().Sounds(ZooSounds.Coins).Plays(1.2f, clip => clip.Appear(drawer, 0.2f, 0.4f).Appear(money, 0.4f, 0.6f)).Hides(keypad).Completed.Says("Pell_L18_Saved");
    }
}

/// <summary>It hears cards, and thinks about them.</summary>
internal sealed class TinBank() : OfficeView(1010, 740, centimetre: 6.1f, above: 3, far: 330)
{
    /// <summary>
    /// Must stay above the paintings: static initialisers run from top to bottom, and each painting
    /// calls View, which would still be null.
    /// </summary>
    private static readonly TinBank View = new();
    public static Painting Ground { get; } = View.Background("tin-bank");
    public static Painting Asleep { get; } = View.Part("tin-bank-asleep");
    public static Painting Awake { get; } = View.Part("tin-bank-awake");
    public static Painting CardInEar { get; } = View.Part("card-in-its-ear");
    public static Painting Drawer { get; } = View.Part("drawer-of-the-bank");
    public static Painting Money { get; } = View.Part("pocket-money");

    /// <summary>A card counts anywhere about the head.</summary>
    public static SkiaSharp.SKRectI Ears { get; } = SkiaSharp.SKRectI.Create(300, 60, 660, 420);

    protected override void Build(Set set)
    {
        set.Shape(c =>        // the wall of the tent
        {
            // Stripes stand 15 apart and are 14.8 wide, which leaves a gap of 0.2. For negative
            // odd i the remainder is -1, so comparing with 0 still alternates the colours.
            for (var i = -9; i <= 9; i++)
                c.Block(i % 2 == 0 ? OfficeClay.Turquoise : OfficeClay.Turquoise.Lit(-0.14f), new(i * 15, 0, -16), new(14.8f, 260, 8), 1.6f);
        });
        set.Put(OfficeClay.TinElephant, 0, -2, 0);
        set.Put(Finds.Balloon, 70, 42, -4, 10, 0, 8, 3.2f);
        set.Shape(c =>        // how small one has to be
        {
            c.Block(OfficeFinds.Sheet, new(-74, 4, -11), new(20, 104, 1.4f), 0.6f);
            // The marks are flush on the left: even ones reach -79 - 4 = -83, odd ones -77 - 6 =
            // -83, which is 1 inside the edge of the sheet.
            for (var i = 0; i < 9; i++)
                c.Block(OfficeClay.Coral, new(-79 + i % 2 * 2, 46 - i * 11, -10), new(i % 2 == 0 ? 8 : 12, 1.3f, 1), 0.4f);
            using (c.At(-72, -34, -10, scale: 0.5f))
                c.Put(ZooFaces.Giraffe);
        });
        // Both pairs of eyes use the elephant's own position, so they must move with it.
        set.Apart("tin-bank-asleep", OfficeClay.SleepingEyes, 0, -2, 0);
        set.Apart("tin-bank-awake", OfficeClay.OpenEyes, 0, -2, 0);
        set.Apart("card-in-its-ear", OfficeFinds.Card, -33, -30, 8, 70, 0, 90, 0.9f);
        set.Apart("drawer-of-the-bank", new(c =>
        {
            c.Block(Brass, new(0, 0, 4), new(34, 2, 22), 0.8f);
            c.Block(Brass.Lit(0.08f), new(0, -3, 15), new(36, 8, 2), 0.9f);
        }), 0, 57, 12);
        // Stands on the drawer's tray, which is 2 thick about height 57 and so has its upper face
        // at 56.
        set.Apart("pocket-money", OfficeFinds.Money, 0, 56, 20, 20, scale: 1.8f);
    }
}
