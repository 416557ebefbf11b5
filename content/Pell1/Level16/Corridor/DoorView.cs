/*
 * Draws both corridor doors from near, with one set of code and a flag for which door it is.
 * Housing, front and socket are fixed; the three faces and the things held out to the door are
 * parts of their own, which the scene shows and hides. A part is found by its name, so the names
 * in Build and in the fields have to agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>A door from near. It would rather be somewhere else.</summary>
internal sealed class DoorView(bool isFish) : SmallSet(StationLight.Corridor, centimetre: 10.2f, above: 2, far: 210)
{
    private const float Middle = 107;

    public static readonly SKRectI Reader = SKRectI.Create(380, 60, 500, 730);

    private static readonly DoorView Cards = new(isFish: false), Store = new(isFish: true);
    public static Painting ToCards { get; } = Cards.Background("card-room-door-view");
    public static Painting ToStore { get; } = Store.Background("fish-store-door-view");
    public static Painting BoxInSocket { get; } = Cards.Part("box-in-the-socket");
    public static Painting GuestCard { get; } = Cards.Part("guest-card-in-the-mouth");
    public static Painting FreeCard { get; } = Store.Part("free-card-in-the-mouth");

    /// <summary>Bored, listening and pleased.</summary>
    public static Painting[] CardsMinds { get; } = [Cards.Part("card-door-bored"), Cards.Part("card-door-listens"), Cards.Part("card-door-is-pleased")];

    public static Painting[] StoreMinds { get; } = [Store.Part("fish-door-bored"), Store.Part("fish-door-listens"), Store.Part("fish-door-is-pleased")];

    protected override void Behind(Painter p) => CorridorRoom.Behind(p, isFish ? 1380 : 540, 640);

    protected override void Build(Set set)
    {
        set.Put(TalkingDoors.Housing, 0, Middle, 0);
        set.Shape(c =>
        {
            using (c.At(0, Middle, 0))
                c.Panel(isFish);
            using (c.At(0, Middle + TalkingDoors.SocketY, 1))
                c.Socket();
        });
        // The order counts twice: face i is Mind.Bored + i, and the scene takes bored, listening
        // and pleased by index 0, 1 and 2.
        var names = isFish ? new[] { "fish-door-bored", "fish-door-listens", "fish-door-is-pleased" } : ["card-door-bored", "card-door-listens", "card-door-is-pleased"];
        var face = Middle + TalkingDoors.FaceY;
        foreach (var (i, name) in names.Index())
            set.Apart(name, new(c => c.Face(TalkingDoors.Mind.Bored + i)), 0, face, 1);
        // The fish door stops here. It has the socket too, but the box and the guest card are
        // parts of the card door alone, and the fields ask Cards for them.
        if (isFish)
        {
            set.Apart("free-card-in-the-mouth", TalkingDoors.Tongue(HouseFinds.FreeCard), 0, face, 1);
            return;
        }
        set.Apart("guest-card-in-the-mouth", TalkingDoors.Tongue(StationCards.Guest), 0, face, 1);
        set.Apart("box-in-the-socket", HutFinds.Box, 0, Middle + TalkingDoors.SocketY + 9, 8, scale: 1.2f);
    }
}
