using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp to choose, with its animal and how far the child has come in it.</summary>
public sealed class CampSelectionCellItem : Component
{
    Node statusImage = null!, studyingSprite = null!, studiedSprite = null!, face = null!;

    /// <summary>The twelve camps in two rows.</summary>
    public static Node Grid(IReadOnlyList<CampSelectionCellItem> cells, float x, float y, Action<int> select)
    {
        var grid = Group("camps", x, y, 1460, 560);
        for (var i = 0; i < cells.Count; i++) grid.Add(cells[i].Build(i + 1, (i % 6 - 2.5f) * 248, i < 6 ? 150 : -150, select));
        return grid;
    }

    Node Build(int camp, float x, float y, Action<int> select)
    {
        var button = new Button();
        button.Clicked.Add(select, camp);
        face = Group("face", 0, 0, 212, 248, Pic(HomeScene.Animal(camp), 0, 32, 132), Text($"CAMP {camp}", 36, 0, -66, 190, weight: 800));
        face.Opacity = .82f;
        studyingSprite = Pill("studying", 0, -124, 142, 48, Color.Orange, Text("学习中", 30, 0, 0, 130, color: Color.White));
        studiedSprite = Pic("⭐", 88, 110, 72);
        statusImage = Group("statusImage", 0, 0, 212, 248, studyingSprite, studiedSprite);
        statusImage.Hide();
        return Group($"CAMP {camp}", x, y, 212, 248, this, new Shape { Color = Color.White.Fade(.86f), Radius = 44, Lip = 10, LipColor = "#D5E6F5", Shadow = 10 }, button, face, statusImage);
    }

    /// <summary>Shows the badge of a camp that was begun or finished; any other status leaves the cell as it is.</summary>
    public void SetData(LevelStatus status)
    {
        var state = (LevelState)status.status;
        if (state is not (LevelState.Studying or LevelState.Studied)) return;
        statusImage.Show();
        studyingSprite.Active = state == LevelState.Studying;
        studiedSprite.Active = state == LevelState.Studied;
        Node.Get<Shape>()!.Color = Color.White;
        face.Opacity = 1;
    }
}
