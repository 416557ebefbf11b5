/*
 * Sets up the puzzle of the covered picture and paints its layers. The player cuts the cord, pulls
 * off the cloth and wipes away the dust, and each step plays its layer away and prepares the next
 * one. The finished photo is a second place at the same spot in the room, which takes over from
 * the covered one at the end. The view class paints the photo once as ground and the three covers
 * as parts over it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtCoveredPicture()
    {
        var (dustInRoom, clothInRoom) = (reception.Part(ReceptionRoom.Dust), reception.Part(ReceptionRoom.Cloth));
        // Hidden until the last step, since it shares its rectangle with the covered picture; only
        // one of the two should be there to click.
        var photo = ZoomShot(4, reception.Area("photo", 516, 182, 220, 266).Hidden(), AnniversaryPhoto.Ground)
            .Refuses("Pell_L4_Photo_Posing");
        photo.Opened.Calls(script.BG1_NowWeCanUsePc);
        var covered = ZoomShot(2, reception.Area("covered picture", 516, 182, 220, 266), AnniversaryPhoto.Ground);
        var uncover = StepsIn(3, covered, inOrder: true);
        var dust = covered.Part(AnniversaryPhoto.Dust);
        var cloth = covered.Part(AnniversaryPhoto.Cloth);
        var cord = covered.Part(AnniversaryPhoto.Cord);
        // A click area over the cloth, shown only once the cord is gone, so that the cloth can't
        // be pulled off while it is tied.
        var bare = covered.Over(AnniversaryPhoto.Cloth).Hidden();
        uncover.Drop(Scissors, SKRectI.Create(250, 40, 760, 790)).Says(Line(3)).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Vanish(cord)).Shows(bare);
        uncover.Click(bare).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(cloth)).Hides(bare, clothInRoom);
        // The room has its own dust, so it is hidden together with the close-up's place.
        uncover.Drop(Duster, SKRectI.Create(300, 40, 660, 780)).Says(Line(4)).SaysFirst(Line(3)).Sounds(HouseSounds.Cloth)
            .Plays(1.1f, clip => clip.Vanish(dust, 0.2f, 1)).Hides(covered, dustInRoom).Shows(photo).ThenOpens(photo, 0.4f);
    }
}

/// <summary>The picture on the red wall: under a cord, a cloth, and seven years of dust.</summary>
internal sealed class AnniversaryPhoto() : CloseUp(HotelLight.Reception)
{
    public static readonly SKRect Glass = new(326, 64, 934, 796);
    /// <summary>
    /// Must come before the four paintings, which call it while the class is being initialized.
    /// </summary>
    private static readonly AnniversaryPhoto View = new();
    public static Painting Ground { get; } = View.Background("anniversary-photo");
    public static Painting Dust { get; } = View.Part("anniversary-photo-dust");
    public static Painting Cloth { get; } = View.Part("anniversary-photo-cloth");
    public static Painting Cord { get; } = View.Part("anniversary-photo-cord");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HotelMaterials.Silk, 190);
            // A negative Shrink grows the rectangle: the frame is 52 wide and is laid 52 outside
            // the glass, and the photo fills what Frame returns.
            DeskThings.Photo(p, p.Frame(Glass.Shrink(-52), HotelMaterials.Gold, 52));
        });
        s.Apart("anniversary-photo-dust", p =>
        {
            p.Blend(Glass, new(176, 160, 142, 246), new(150, 134, 122, 250));
            p.Texture(Paths.Box(Glass), new Material(SKColors.White, Grain.Stone, 0.7f, 1));
            p.Dust(Glass, 1);
            using var finger = Paths.Parse("M700 600C740 560 790 580 800 640");
            p.SoftLine(finger, new SKColor(120, 92, 76).Fade(0.5f), 34, 7);
        });
        // Cloth and cord must get the same rectangle, because the cord is clipped to the outline
        // of the cloth.
        s.Apart("anniversary-photo-cloth", p => DeskThings.Cloth(p, Glass.Shrink(-66, -44)));
        s.Apart("anniversary-photo-cord", p => DeskThings.Cord(p, Glass.Shrink(-66, -44)));
    }
}
