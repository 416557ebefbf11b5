/*
 * Builds the padded door that guards the two shelves. AtPaddedCupboard makes both shelf views
 * first, so that the felt key's step can swap the door for them in close-up and room at once.
 * PaddedView paints the door, with the notice as a separate piece that can be clicked.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPaddedCupboard()
    {
        var (within, outside) = (darkroom.Part(DarkroomRoom.PaddedOpen).Hidden(), darkroom.Part(DarkroomRoom.PaddedDoor));
        // Small pictures of things on the shelves go into this group, such as the lower shelf's
        // tin, and stay hidden while the door is shut.
        var shelves = darkroom.Group("on the shelves of the padded cupboard").Hidden();
        var (upper, lower) = (AtUpperShelf(shelves), AtLowerShelf(shelves));
        var door = ZoomShot(32, darkroom.Area("padded cupboard", 1598, 252, 174, 580), PaddedView.Ground);
        var keyhole = door.Spot("keyhole in felt", PaddedView.Keyhole);
        // Unlocking also calls Computer_Clueviewed, as the notice does: the notice hangs on the
        // door and is gone with it, so its clue counts as seen from then on.
        StepsOn(30, keyhole).Drop(FeltKey).Says(Line(29)).Sounds(HouseSounds.Cloth).Hides(door, outside)
            .Shows(upper, lower, within, shelves).ThenCloses().Started.Calls(script.Computer_Clueviewed);
        notice = door.Part(PaddedView.NoticeNoise).Touchable();
        notice.Clicked.Calls(script.Computer_Clueviewed).Says(Line(38));
    }
}

/// <summary>A door like a sofa. A notice asks for quiet, and the keyhole wears felt.</summary>
internal sealed class PaddedView() : SmallSet(LibraryLight.Darkroom, centimetre: 15, above: 2, far: 150)
{
    public static readonly SKRectI Keyhole = SKRectI.Create(860, 430, 180, 220);

    private static readonly PaddedView View = new();
    public static Painting Ground { get; } = View.Background("padded-cupboard");
    public static Painting NoticeNoise { get; } = View.Part("notice-noise");

    protected override void Behind(Painter p) => LibraryGrounds.Darkroom(p);

    protected override void Build(Set set)
    {
        foreach (var side in new[] { -1, 1 })
            set.Shape(c => c.Block(Material.Walnut, new(side * 36, 0, 0), new(8, 90, 12), 2));
        set.Put(DarkroomFurniture.Padding(64, 96, 0, -3), 0, 0, 0);
        set.Put(DarkroomFurniture.FeltLock(0, 0, 0, 0.84f), 21, 7, 4);
        set.Apart("notice-noise", DarkroomFurniture.Notice(0, 0, 0, 0.94f), -7, -12, 5, roll: -2);
    }
}
