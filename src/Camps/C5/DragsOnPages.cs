namespace Kestova.Camps;

/// <summary>Each thing is dragged on a page of its own, where somebody large lacks it. <see cref="LookFirst.Goal"/> makes whoever gets it.</summary>
static class DragsOnPages
{
    /// <param name="asked">The first of the things is the right one. They lie at the right edge.</param>
    public static Node Of(LookThenDrag part, Place place, IReadOnlyList<(string Who, string Line, Node Page)> told, params IReadOnlyList<(Question Asked, Backdrop Where, Node Gets, Sprite[] Things)> asked)
    {
        List<Node> items = [];
        part.quizItemsList = [.. asked.Select((a, page) =>
        {
            var first = items.Count;
            a.Asked._answer = $"{first},{page}";
            a.Gets.Add(new InventorySlot { slotIdx = page });
            var right = FewAtOnce.PlaceFor(page, a.Things.Length);
            var (top, step, size) = a.Things.Length > 3 ? (305, 205, 200) : (230, 275, 250);
            Node[] homes = [.. a.Things.Select((thing, i) => DropQuiz.Dragged(thing, first + i, 790, top - (i + right) % a.Things.Length * step, size))];
            items.AddRange(homes.Select((home, i) => home[$"item {first + i}"]));
            return Later(View(a.Where, 1.3f, 0, 50, [a.Gets, .. homes]));
        })];
        (part.dragItemsList, part.slotItemsList) = ([.. items], [.. asked.Select(a => a.Gets)]);
        var scene = LookFirst.InHalves(part, place, told, [.. asked.Select(a => a.Asked)], part.quizItemsList);
        part.wrongSign = scene.Add(WrongSign(200));
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return scene;
    }
}
