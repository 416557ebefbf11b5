using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Forty holes. In one lies a letter for whoever tidies.</summary>
internal sealed class PigeonholesView() : CloseUp(LibraryLight.ReadingRoom)
{
    private const float Scale = 3.4f;

    private static readonly PigeonholesView View = new();
    public static Painting Ground { get; } = View.Background("pigeonholes");
    public static Painting EnvelopeForWhoeverTidies { get; } =
        View.Part("envelope-for-whoever-tidies");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Near(p, ReadingRoomThings.Pigeonholes));
        s.Apart("envelope-for-whoever-tidies",
            p => Near(p,
                q => q.Put(LibraryThings.Envelope, ReadingRoomThings.HoleOfEnvelope.MidX,
                    ReadingRoomThings.HoleOfEnvelope.Bottom + 22, 44, Footing.Free)));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(630 - 246 * Scale, 430 - 230 * Scale, 0, Scale))
            draw(p);
    }
}
