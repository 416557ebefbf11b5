/*
 * Paints four separate pieces for one panel, the shut envelope, the blank card, the warm card and
 * the cocoa, each under a name of its own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12.Panels;

/// <summary>For whoever tidies: an envelope, and in it a card that smells of lemon.</summary>
internal sealed class EnvelopePanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.Apart("envelope-shut", p =>
        {
            p.Shadow(new SKRect(230, 170, 1030, 690), 16);
            LibraryThings.DrawEnvelope(p, new SKRect(230, 170, 1030, 690));
        });
        s.Apart("card-blank", p => p.Put(LibraryThings.BlankCard with { Turn = -3 }, 630, 690, 520, Footing.Lying));
        // Turn, foot, size and footing equal those of the blank card, so the one lies exactly
        // where the other does.
        s.Apart("card-warm", p => p.Put(LibraryThings.WarmCard with { Turn = -3 }, 630, 690, 520, Footing.Lying));
        s.Apart("cocoa-on-the-card", p => p.Put(LibraryThings.Cocoa, 800, 520, 300, Footing.Standing));
    }
}
