namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtTeaCorner()
    {
        var tea = ZoomShot(3, store.Area("tea corner", 430, 740, 200, 160), Blank.View("tea-view"));
        tea.Collectable(Matches, Blank.Part("matches", 300), uses: 2);
        tea.Collectable(Strainer, Blank.Part("strainer", 700));
    }
}
