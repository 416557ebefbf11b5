/*
 * Holds the four rooms of the level, each as a background and the pieces that change in it. A
 * piece is a whole picture of one state, and the states of one thing mostly share a rectangle or
 * an edge, so that a swap does not make the thing jump. The four views come first because static
 * initialisers run in the order of the text. C# sets no such order between the parts of a partial
 * class, so a view has to stay in the same part as the properties that call it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// The rooms. Each background has its parts below it, the farthest first.
public static partial class Level12Paintings
{
    /// <summary>
    /// One view serves the background and all the parts of its room, so they come from the same
    /// object.
    /// </summary>
    private static readonly ReadingRoom ReadingRoomView = new();
    private static readonly StacksRoom StacksRoomView = new();
    private static readonly TreasuryRoom TreasuryRoomView = new();
    private static readonly DarkroomRoom DarkroomRoomView = new();

    /// <summary>Nine o'clock, and rain.</summary>
    public static Painting ReadingRoom { get; } = ReadingRoomView.Background("reading-room");

    /// <summary>
    /// The string is the property's name in small letters with hyphens. The compiler does not tie
    /// the two together, so renaming the property leaves the string as it was.
    /// </summary>
    public static Painting EnvelopeInItsHole { get; } = ReadingRoomView.Part("envelope-in-its-hole", SKRectI.Create(347, 313, 31, 24));

    public static Painting MuddledBacks { get; } = ReadingRoomView.Part("muddled-backs", SKRectI.Create(1394, 318, 295, 308));

    /// <summary>
    /// One unit larger on each side than the muddled backs: 1393 to 1690 across against 1394 to
    /// 1689, and 317 to 627 down against 318 to 626.
    /// </summary>
    public static Painting OrderedBacks { get; } = ReadingRoomView.Part("ordered-backs", SKRectI.Create(1393, 317, 297, 310));

    public static Painting WheelBehindTheBooks { get; } = ReadingRoomView.Part("wheel-behind-the-books", SKRectI.Create(1454, 676, 130, 110));

    /// <summary>
    /// Its rectangle, 1380 to 1743 and 195 to 844, takes in both rows of backs and the wheel. Being
    /// listed after them, it counts as nearer.
    /// </summary>
    public static Painting OpenShelf { get; } = ReadingRoomView.Part("open-shelf", SKRectI.Create(1380, 195, 363, 649));

    public static Painting MissQuill { get; } = ReadingRoomView.Part("miss-quill", SKRectI.Create(771, 231, 245, 674));

    public static Painting FernLimp { get; } = ReadingRoomView.Part("fern-limp", SKRectI.Create(1147, 540, 254, 282));

    /// <summary>
    /// Shares its left edge (1147) and its foot (427 + 395 = 822) with the limp fern, so the pot
    /// stays put while the leaves rise by 113.
    /// </summary>
    public static Painting FernUpright { get; } = ReadingRoomView.Part("fern-upright", SKRectI.Create(1147, 427, 260, 395));

    public static Painting UmbrellasWithTheFullOne { get; } = ReadingRoomView.Part("umbrellas-with-the-full-one", SKRectI.Create(206, 664, 224, 309));

    /// <summary>
    /// Same rectangle as the stand with the full umbrella; the two are alternatives, not layers
    /// that add up.
    /// </summary>
    public static Painting Umbrellas { get; } = ReadingRoomView.Part("umbrellas", SKRectI.Create(206, 664, 224, 309));

    /// <summary>No hour at all.</summary>
    public static Painting Stacks { get; } = StacksRoomView.Background("stacks");

    public static Painting RoundDoorOpen { get; } = StacksRoomView.Part("round-door-open", SKRectI.Create(846, 214, 243, 244));

    /// <summary>
    /// Lies inside the ladder's rectangle (115 to 745, 145 to 798), and has to come before the
    /// ladder in a list that starts with the farthest.
    /// </summary>
    public static Painting GlobeMap { get; } = StacksRoomView.Part("globe-map", SKRectI.Create(618, 327, 122, 122));

    public static Painting HookInTheOpenCupboard { get; } = StacksRoomView.Part("hook-in-the-open-cupboard", SKRectI.Create(1490, 290, 180, 150));

    public static Painting TubeInTheOpenCupboard { get; } = StacksRoomView.Part("tube-in-the-open-cupboard", SKRectI.Create(1500, 300, 206, 152));

    /// <summary>
    /// Reaches from 1467 to 1708 and from 250 to 829, and so encloses both the hook and the tube,
    /// which are listed before it.
    /// </summary>
    public static Painting CupboardOpen { get; } = StacksRoomView.Part("cupboard-open", SKRectI.Create(1467, 250, 241, 579));

    public static Painting SnoringBook { get; } = StacksRoomView.Part("snoring-book", SKRectI.Create(1256, 206, 62, 153));

    public static Painting Ladder { get; } = StacksRoomView.Part("ladder", SKRectI.Create(115, 145, 630, 653));

    /// <summary>
    /// Ends at 400 + 450 = 850, well below either ladder, which end at 798 and 799; a redraw
    /// limited to the ladder's rectangle would miss its foot.
    /// </summary>
    public static Painting PoleOnTheLadder { get; } = StacksRoomView.Part("pole-on-the-ladder", SKRectI.Create(380, 400, 160, 450));

    public static Painting LadderOnTwoWheels { get; } = StacksRoomView.Part("ladder-on-two-wheels", SKRectI.Create(115, 145, 630, 654));

    public static Painting PicnicWithCorkscrew { get; } = StacksRoomView.Part("picnic-with-corkscrew", SKRectI.Create(444, 817, 266, 185));

    /// <summary>
    /// Corkscrew and basket are one picture in the room, so taking the corkscrew means swapping the
    /// whole basket at the same place.
    /// </summary>
    public static Painting Picnic { get; } = StacksRoomView.Part("picnic", SKRectI.Create(444, 817, 266, 185));

    public static Painting OwlsBeads { get; } = StacksRoomView.Part("owls-beads", SKRectI.Create(774, 718, 164, 48));

    public static Painting OwlsStamp { get; } = StacksRoomView.Part("owls-stamp", SKRectI.Create(900, 640, 51, 74));

    /// <summary>A square vault, like the inside of a box, and one slanting line of light in which dust turns.</summary>
    public static Painting Treasury { get; } = TreasuryRoomView.Background("treasury");

    public static Painting ArmourWithScrewdriver { get; } = TreasuryRoomView.Part("armour-with-screwdriver", SKRectI.Create(1273, 328, 190, 456));

    public static Painting Armour { get; } = TreasuryRoomView.Part("armour", SKRectI.Create(1273, 328, 190, 456));

    public static Painting FirstStandEmpty { get; } = TreasuryRoomView.Part("first-stand-empty", SKRectI.Create(343, 500, 174, 278));

    /// <summary>
    /// Ends at 778 like the empty stand, but begins 43 higher to make room for the mirror.
    /// </summary>
    public static Painting FirstStandMirror { get; } = TreasuryRoomView.Part("first-stand-mirror", SKRectI.Create(343, 457, 174, 321));

    public static Painting SecondStandCovered { get; } = TreasuryRoomView.Part("second-stand-covered", SKRectI.Create(1107, 449, 174, 329));

    /// <summary>
    /// The same size and height as the first stand with its mirror, moved 764 to the right (1107 -
    /// 343).
    /// </summary>
    public static Painting SecondStandMirror { get; } = TreasuryRoomView.Part("second-stand-mirror", SKRectI.Create(1107, 457, 174, 321));

    public static Painting CaseShut { get; } = TreasuryRoomView.Part("case-shut", SKRectI.Create(804, 481, 304, 300));

    public static Painting CaseOpen { get; } = TreasuryRoomView.Part("case-open", SKRectI.Create(804, 481, 304, 300));

    /// <summary>
    /// Fits inside the case, 804 to 1108 and 481 to 781. It is a part of its own, so the open case
    /// can be shown with or without it.
    /// </summary>
    public static Painting BookOnItsCushion { get; } = TreasuryRoomView.Part("book-on-its-cushion", SKRectI.Create(917, 532, 78, 89));

    /// <summary>
    /// Joins the two stands: their middles are at 430 and 1194, and the beam runs from 411 to 1213,
    /// 19 past each. Moving a stand means moving this too.
    /// </summary>
    public static Painting SecondBeam { get; } = TreasuryRoomView.Part("second-beam", SKRectI.Create(411, 461, 802, 106));

    /// <summary>
    /// Runs from the second stand back to the case: its right end, 1215, lies within the stand, and
    /// its left end, 839, within the case.
    /// </summary>
    public static Painting ThirdBeam { get; } = TreasuryRoomView.Part("third-beam", SKRectI.Create(839, 453, 376, 244));

    public static Painting BeetleCabinetOpen { get; } = TreasuryRoomView.Part("beetle-cabinet-open", SKRectI.Create(516, 454, 223, 290));

    public static Painting OilOnTheWall { get; } = TreasuryRoomView.Part("oil-on-the-wall", SKRectI.Create(425, 271, 105, 109));

    public static Painting WindowLit { get; } = TreasuryRoomView.Part("window-lit", SKRectI.Create(1590, 90, 120, 200));

    public static Painting DarkroomDoorOpen { get; } = TreasuryRoomView.Part("darkroom-door-open", SKRectI.Create(1555, 296, 208, 559));

    public static Painting GlovesWithCloth { get; } = TreasuryRoomView.Part("gloves-with-cloth", SKRectI.Create(220, 792, 220, 127));

    public static Painting Gloves { get; } = TreasuryRoomView.Part("gloves", SKRectI.Create(220, 792, 220, 127));

    public static Painting DustyMirror { get; } = TreasuryRoomView.Part("dusty-mirror", SKRectI.Create(523, 837, 160, 92));

    public static Painting Gramophone { get; } = TreasuryRoomView.Part("gramophone", SKRectI.Create(1073, 819, 214, 141));

    /// <summary>
    /// Grows upwards only: the top goes from 819 to 777 for the lid, and the foot stays at 960.
    /// </summary>
    public static Painting GramophoneOpen { get; } = TreasuryRoomView.Part("gramophone-open", SKRectI.Create(1073, 777, 214, 183));

    public static Painting Press { get; } = TreasuryRoomView.Part("press", SKRectI.Create(1271, 737, 254, 225));

    public static Painting PressWithBar { get; } = TreasuryRoomView.Part("press-with-bar", SKRectI.Create(1271, 737, 254, 225));

    public static Painting ShowcaseFull { get; } = TreasuryRoomView.Part("showcase-full", SKRectI.Create(586, 188, 188, 148));

    public static Painting ShowcaseLongLamp { get; } = TreasuryRoomView.Part("showcase-long-lamp", SKRectI.Create(586, 188, 188, 148));

    /// <summary>
    /// Three pictures share this rectangle, one for each state of the lamps, so only one of them is
    /// needed at a time.
    /// </summary>
    public static Painting Showcase { get; } = TreasuryRoomView.Part("showcase", SKRectI.Create(586, 188, 188, 148));

    public static Painting ChestShut { get; } = TreasuryRoomView.Part("chest-shut", SKRectI.Create(764, 800, 322, 194));

    public static Painting ChestOpen { get; } = TreasuryRoomView.Part("chest-open", SKRectI.Create(764, 756, 322, 238));

    /// <summary>
    /// Same rectangle as the open chest with its contents. Both start 44 above the shut one and end
    /// with it at 994.
    /// </summary>
    public static Painting ChestEmpty { get; } = TreasuryRoomView.Part("chest-empty", SKRectI.Create(764, 756, 322, 238));

    /// <summary>Red light, prints that dry like washing, a bare wall, and a projector with the neck of a goose.</summary>
    public static Painting Darkroom { get; } = DarkroomRoomView.Background("darkroom");

    public static Painting Picture { get; } = DarkroomRoomView.Part("picture", SKRectI.Create(871, 185, 158, 182));

    public static Painting LiftOpen { get; } = DarkroomRoomView.Part("lift-open", SKRectI.Create(1072, 188, 210, 218));

    public static Painting LiftWithTheBagTooLow { get; } = DarkroomRoomView.Part("lift-with-the-bag-too-low", SKRectI.Create(1072, 188, 210, 218));

    /// <summary>
    /// The three lifts share one rectangle, so the height of the bag is part of the picture and not
    /// an offset set from outside.
    /// </summary>
    public static Painting LiftWithTheBag { get; } = DarkroomRoomView.Part("lift-with-the-bag", SKRectI.Create(1072, 188, 210, 218));

    public static Painting CupboardOfTheFeltKey { get; } = DarkroomRoomView.Part("cupboard-of-the-felt-key", SKRectI.Create(1378, 286, 189, 208));

    public static Painting Bars { get; } = DarkroomRoomView.Part("bars", SKRectI.Create(1378, 286, 189, 208));

    public static Painting NoBars { get; } = DarkroomRoomView.Part("no-bars", SKRectI.Create(1378, 286, 189, 208));

    /// <summary>
    /// Its lower edge, 54 + 264 = 318, reaches 32 into the cupboard below, which starts at 286, so
    /// the two overlap.
    /// </summary>
    public static Painting RedLamp { get; } = DarkroomRoomView.Part("red-lamp", SKRectI.Create(1327, 54, 264, 264));

    public static Painting PlatesOpen { get; } = DarkroomRoomView.Part("plates-open", SKRectI.Create(1172, 580, 184, 98));

    public static Painting PaddedDoor { get; } = DarkroomRoomView.Part("padded-door", SKRectI.Create(1577, 250, 216, 608));

    /// <summary>
    /// Hinged at the same left edge, 1577, but larger: 33 higher, 17 lower and 20 further right
    /// than the shut door.
    /// </summary>
    public static Painting PaddedOpen { get; } = DarkroomRoomView.Part("padded-open", SKRectI.Create(1577, 217, 236, 658));

    public static Painting RedCone { get; } = DarkroomRoomView.Part("red-cone", SKRectI.Create(258, 122, 650, 394));

    /// <summary>
    /// Four units larger on each side than the red cone. Both reach past 871, where the framed
    /// picture begins, and that picture is listed first, as the farther one.
    /// </summary>
    public static Painting WhiteCone { get; } = DarkroomRoomView.Part("white-cone", SKRectI.Create(254, 118, 658, 402));

    public static Painting PhotoOnTheWall { get; } = DarkroomRoomView.Part("photo-on-the-wall", SKRectI.Create(257, 117, 649, 401));

    public static Painting WetPrints { get; } = DarkroomRoomView.Part("wet-prints", SKRectI.Create(378, 584, 316, 110));
}
