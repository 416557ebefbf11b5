namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtIceBucket()
    {
        Errand(29, mixing, "ice bucket", 1180, 750, 160, 150, Blank.View("ice-bucket-view"), line: 33).Collectable(SodaWater, Blank.Part("soda-water"));
    }
}
