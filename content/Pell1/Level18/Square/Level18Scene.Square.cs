using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level18;

// The square: a mast without a voice, a giraffe, and a small elephant who would swap.
public sealed partial class Level18Scene
{
    private void SquareItems()
    {
        Item(BrassBird, Sparrow.Brass, turn: -8);
        Item(Wool, SquareThings.Wool);
        Item(MetalRing, SquareThings.MetalRing);
        Item(SmallKey, SquareThings.SmallKey, turn: 36);
        Item(Needle, SquareThings.Needle, turn: 38);
        Item(TornBlanket, SquareThings.TornBlanket);
        Item(Blanket, SquareThings.Blanket);
        Item(Antenna, SquareThings.Antenna, turn: 38);
    }

    private void Square()
    {
        square.Way("to the gorilla's house", house, 1510, 300, 220, 540);
        Air(square, ZooSounds.Pool);
        square.Area(SquareRoom.Barrow).Says("Pell_L18_Peanuts", "Pell_L18_Peanuts_1");
        square.Area("flower tub", 84, 690, 172, 200).Says("Pell_L18_FlowerTub").Sounds(HouseSounds.Cloth);
        AtGiraffe();
        AtKitchenDoor();
        AtShelf();
        AtTinLocker();
        MendTheBlanket();
        AtMast();
        AtSmallElephant();
        AtBirdBath();
    }

    /// <summary>Whoever asks nicely gets what hangs too high.</summary>
    private void AtGiraffe()
    {
        var looks = square.Part(SquareRoom.Giraffe);
        Lives(looks, square.Part(SquareRoom.GiraffeBlinks), 5.4f, (1.4f, 1.56f), (4, 4.12f), (4.3f, 4.42f));
        var (reaches, gives) = (square.Part(SquareRoom.GiraffeReaches).Hidden(), square.Part(SquareRoom.GiraffeGives).Hidden());
        square.Part(SquareRoom.Fence);
        var place = SquareRoom.Giraffe.Area;
        square.Area("giraffe", place).Talks().Says(Line(19), "Pell_L18_Hums").Sounds(SquareSounds.Hum).Refuses(Line(68), Pulp, Oats, Water, Porridge);
        var high = square.Part(SquareRoom.WoolOnTheLamp).Says(Line(20));
        var wool = square.Collectable(Wool, SquareRoom.WoolOnTheFence).Hidden();
        var tall = square.Area("somebody tall", place).Talks();
        StepsOn(24, square.Group("the giraffe reaches up")).Click(tall).Sounds(SquareSounds.Hum).Plays(4, clip => clip
            .Fade(looks, 0, 0.6f, 0.6f).Show(reaches, 0.6f).Hide(high, 1.7f).Hide(reaches, 1.8f).Show(gives, 1.8f).At(1.8f, Sound(SquareSounds.Hum).Play)
            .Appear(wool, 2.3f, 2.5f).Hide(gives, 3.4f).Fade(looks, 1, 3.4f, 3.4f)).Hides(tall).Started.Says(Line(18));
    }
}
