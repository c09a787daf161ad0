/*
 * Builds the page with a feeding game and a board of sounds. In the game, Food follows the pointer
 * and Mouth judges what is dropped on it; the two agree only through the name of the food's node,
 * which Mouth compares with Likes. The sound card plays an effect or a spoken line for each button
 * and shows the line as text.
 */
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static Node Games() => Page(FeedingCard(), SoundCard());

    static Node FeedingCard()
    {
        (string Animal, string Food)[] meals = [("🐰", "🥕"), ("🐵", "🍌"), ("🐶", "🦴")];
        var card = Card("拖一拖 · Drag and drop", -460, 880);
        for (var i = 0; i < meals.Length; i++)
            card.Add(Panel(meals[i].Animal, i * 260 - 260, 140, 230, 290, Color.Mist, new Mouth { Likes = meals[i].Food }, Pic(meals[i].Animal, 0, 10, 180)).Plain());
        card.Add(Text("它们爱吃什么？", 46, 0, -75, 780));
        // In another order than the meals, so that no food lies right below the animal that eats
        // it.
        string[] served = ["🍌", "🦴", "🥕"];
        for (var i = 0; i < served.Length; i++)
        {
            var place = new Vector2(i * 260 - 260, -235);
            card.Add(Pill("plate", place.X, place.Y, 210, 210, Color.DarkPaper)).Get<Shape>()!.Touchable = false;
            // The name is what Mouth compares, so it must be the same sign as in meals. Added
            // after the plate, so that the food lies on top.
            card.Add(new Node(served[i]) { Position = place, Size = new(150, 150), With = { new Picture(served[i]), new Food() } });
        }
        return card;
    }

    /// <summary>Follows the finger, and flies back when nobody wanted it.</summary>
    sealed class Food : Component, IDrag
    {
        Vector2 home;

        /// <summary>
        /// Taken once and not at each grab, so food that is caught in mid-flight still returns to
        /// its own plate.
        /// </summary>
        protected override void OnStart() => home = Node.Position;

        public void OnDragBegin(Pointer pointer)
        {
            Node.ToFront();
            // So that the pointer finds who is below.
            Node.Touchable = false;
            Node.ScaleTo(1.2f, .1f);
        }

        /// <summary>
        /// Moves by the pointer's own steps, so the food doesn't jump to the fingertip when it is
        /// grabbed off centre.
        /// </summary>
        public void OnDrag(Pointer pointer) => Node.WorldPosition += pointer.Delta;

        public void OnDragEnd(Pointer pointer)
        {
            // Without this the food could not be picked up a second time.
            Node.Touchable = true;
            Node.ScaleTo(1, .1f);
            Node.MoveTo(home, .35f).Ease(Ease.Back);
        }
    }

    /// <summary>Eats what it likes.</summary>
    sealed class Mouth : Component, IDrop
    {
        public required string Likes;

        public void OnDrop(Node dropped, Pointer pointer)
        {
            var right = dropped.Name == Likes;
            World.Play(right ? "fx:right" : "fx:wrong");
            // Wrong food gets only the sound; flying back is left to Food.
            if (!right) return;
            dropped.Hide();
            Node.Get<Shape>()!.Color = "#D9F5DC";
            // The first child is the animal's picture, so it must stay first in the panel.
            Node[0].ScaleTo(1.25f, .2f).Loop(backAndForth: true, rounds: 4);
        }
    }

    static Node SoundCard()
    {
        (string Sound, Sprite Picture)[] effects =
        [
            ("right", "✅"), ("wrong", "❌"), ("win", "🏆"), ("star", "🌟"), ("pop", "🎈"), ("bounce", "🏀"), ("splash", "💦"), ("drumroll", "🥁"), ("whoosh", "💨"), ("sad", "😢"),
        ];
        // Ten buttons in five columns take 5 * 140 + 4 * 18 = 772 of 800 across and 302 of 310
        // down.
        var grid = Group("effects", 0, 160, 800, 310, new Grid { Cell = new(140, 140), Spacing = new(18, 22), Columns = 5 });
        foreach (var (sound, picture) in effects) grid.Add(PicButton(sound, picture, 0, 0, 140, () => World.Current.Play($"fx:{sound}")).OnWhite());

        (string Voice, Sprite Picture, string Line)[] voices =
        [
            ("pip", "🐥", "Hello! My name is Pip."), ("fox", "🦊", "I am hungry!"), ("mum", "👩🏻", "Good morning, my dear!"), ("dad", "👨🏻", "Let's go to the park."), ("grandpa", "👴🏻", "Once upon a time …"),
        ];
        var speakers = Group("voices", 0, -125, 800, 140, new Row { Spacing = new(18, 0) });
        // Made before the buttons, because their handlers write into it.
        var line = Text("谁在说话？", 50, 0, 0, 700, color: Color.White);
        foreach (var (voice, picture, text) in voices)
            speakers.Add(PicButton(voice, picture, 0, 0, 140, () =>
            {
                line.Get<Label>()!.Text = text;
                World.Current.Play($"say@{voice}:{text}");
            }).OnWhite());
        return Card("听一听 · Sounds", 460, 880, grid, speakers, Pill("line", 0, -300, 780, 110, Color.Ink.Fade(.92f), line));
    }
}
