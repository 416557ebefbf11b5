namespace BrindleCove.Content.Pell1.Level04;

// What can be carried. Saves, scripts and hints know things by their numbers.
public sealed partial class Level04Scene
{
    private const int
        Scissors = 0, Duster = 1, BlankCard = 2, Lever = 3, Wrench = 4, PantryKey = 5, RubberRing = 6, Steak = 7, GuestCard = 8, File = 9, PocketNet = 10, Cue = 11, CatchBook = 12,
        NetFrame = 13, LandingNet = 14, RoomKey = 15, Coin = 16, Battery = 17, WindingKey = 18, Photo = 21, Mobile = 22;
}
