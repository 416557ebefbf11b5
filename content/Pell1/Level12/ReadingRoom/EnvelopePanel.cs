using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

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
        s.Apart("card-blank", p => Card(p, LibraryThings.DrawBlankCard));
        s.Apart("card-warm", p => Card(p, LibraryThings.DrawWarmCard));
        s.Apart("cocoa-on-the-card", p => p.Put(LibraryThings.Cocoa, 800, 520, 300, Footing.Standing));
    }

    private static void Card(Painter p, Action<Painter> draw)
    {
        using var place = p.At(253, 187, -3, 2.32f);
        p.Shadow(LibraryThings.Card, 7);
        draw(p);
    }
}
