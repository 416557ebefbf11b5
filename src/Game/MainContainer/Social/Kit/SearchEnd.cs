using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>At the end of a line to look for names: a lens, and what clears the line as soon as something stands there.</summary>
public sealed class SearchEnd : Component
{
    public TextField? Field;
    public SceneObject? Lens;
    public PushButton? Clear;

    protected override void Created()
    {
        Field!.Changed.Add(_ => Show());
        Clear!.Clicked.Add(Field.Clear);
        Show();
    }

    private void Show() => (Lens!.SelfShown, Clear!.Object.SelfShown) = (Field!.Text is "", Field.Text is not "");
}
