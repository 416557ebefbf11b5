/*
 * Runs the small puzzle in the envelope: open it, warm the blank card with cocoa, and take the
 * card that then shows its writing. LemonCard strings these steps together inside the envelope's
 * container, and EnvelopePanel paints the table and the four pictures that the steps swap. Taking
 * the card also counts as the clue for the shelf riddle, so books and pictureOfWhat must be set
 * before LemonCard is called.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>Blank, until it gets warm.</summary>
    private void LemonCard()
    {
        var letter = Container(0, Envelope, EnvelopePanel.Ground);
        // In order, because the cocoa is dropped on the blank card, and that comes to light only
        // when the envelope has been clicked.
        var warm = StepsIn(3, letter, inOrder: true);
        var blank = letter.Part(EnvelopePanel.CardBlank).Hidden();
        var card = letter.Collectable(WarmCard, EnvelopePanel.CardWarm).Hidden();
        card.Taken.Calls(script.Removecarryobjinner).Says("Pell_L12_Plan");
        // The clue hangs on the taking, not on the warming: a warm card left lying here leaves
        // pictureOfWhat in its place.
        books.Clue(card.Taken).Hides(pictureOfWhat).KnownAs("BookSolving1Clueviewed");
        var cup = letter.Part(EnvelopePanel.CocoaOnTheCard).Hidden();
        var envelope = letter.Area("envelope", EnvelopePanel.EnvelopeShut.Area);
        var shut = letter.Group("envelope and words");
        Words(shut.Part(EnvelopePanel.EnvelopeShut), EnvelopePanel.EnvelopeShut, "Pell_L12_Letter",
            SKRectI.Create(330, 520, 600, 130), isHand: true);
        warm.Click(envelope).Sounds(HouseSounds.Paper)
            .Plays(0.7f, clip => clip.Appear(blank, 0.1f, 0.4f).Vanish(shut, 0.1f, 0.6f))
            .Hides(envelope).Started.Says(Line(2));
        // The warm card is shown at 0.9, when the cup has been there since 0.3 and does not begin
        // to fade until 1.5.
        warm.Drop(Cocoa, EnvelopePanel.CardBlank).Says(Line(2)).Sounds(HouseSounds.Paper)
            .Plays(2, clip => clip.Appear(cup, until: 0.3f).Show(card, 0.9f).Vanish(cup, 1.5f))
            .Hides(blank).Started.Says("Pell_L12_LemonInk");
        InnerPanel(8, WarmCard, EnvelopePanel.Ground).Part(EnvelopePanel.CardWarm);
        // WarmCard must be known to the inventory by now, or this line throws.
        Hub.InventoryObjectManager!.FindInventoryObject(WarmCard)!.IsWhole = true;
    }
}

/// <summary>For whoever tidies: an envelope, and in it a card that smells of lemon.</summary>
internal sealed class EnvelopePanel : ItemPanel
{
    private static readonly EnvelopePanel View = new();
    public static Painting Ground { get; } = View.Background("envelope-panel");
    public static Painting EnvelopeShut { get; } = View.Part("envelope-shut");
    public static Painting CardBlank { get; } = View.Part("card-blank");
    public static Painting CardWarm { get; } = View.Part("card-warm");
    public static Painting CocoaOnTheCard { get; } = View.Part("cocoa-on-the-card");

    protected override void Table(Painter p) => LibraryGrounds.ReadingTable(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("envelope-shut", p =>
        {
            p.Shadow(new SKRect(230, 170, 1030, 690), 16);
            LibraryThings.DrawEnvelope(p, new SKRect(230, 170, 1030, 690));
        });
        s.Apart("card-blank", p => Card(p, LibraryThings.DrawBlankCard));
        s.Apart("card-warm", p => Card(p, LibraryThings.DrawWarmCard));
        s.Apart("cocoa-on-the-card", p => p.Put(LibraryThings.Cocoa, 800, 520, 300, Footing.Standing));
    }

    /// <summary>
    /// Both cards are drawn through this one placing, so the warm one appears exactly where the
    /// blank one lay. The shadow shares the placing and is drawn first, to lie beneath.
    /// </summary>
    private static void Card(Painter p, Action<Painter> draw)
    {
        using var place = p.At(253, 187, -3, 2.32f);
        p.Shadow(LibraryThings.Card, 7);
        draw(p);
    }
}
