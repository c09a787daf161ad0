/*
 * Builds the page about movement from three cards: pictures looping under different ease curves, a
 * panda whose named motions are started by buttons beside a card that flips, and a scene where
 * apples fall towards a basket. Each card method returns a finished node, and Motions hands all
 * three to Page. What must act later is kept in closures and components: the buttons hold the
 * animator, and AppleTree holds the basket's hitbox and the label that FallingCard made for it.
 */
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    /// <summary>
    /// The cards stand at x -620, 0 and 620 and are 560 wide, which leaves 60 between neighbours.
    /// </summary>
    static Node Motions() => Page(EaseCard(), AnimatorCard(), FallingCard());

    static Node EaseCard()
    {
        (string Name, Sprite Runner, Func<float, float> Ease)[] runners =
        [
            ("Linear", "🐢", Ease.Linear), ("In", "🐇", Ease.In), ("Out", "🐕", Ease.Out), ("InOut", "🐎", Ease.InOut), ("Back", "🦘", Ease.Back), ("Bounce", "⚽", Ease.Bounce),
        ];
        var card = Card("快慢 · Eases", -620, 560);
        for (var i = 0; i < runners.Length; i++)
        {
            var (name, picture, ease) = runners[i];
            // Rows go down from the top: the first has y 265, the sixth 265 - 5 * 118 = -325.
            // Track, name and picture all take their height from this y.
            var y = 265 - i * 118;
            card.Add(Pill("track", -60, y - 48, 360, 10, Color.Mist.Darker(.08f)));
            card.Add(Text(name, 34, 195, y - 8, 130, color: Color.SoftInk));
            // They look to the left, so they run that way.
            card.Add(Pic(picture, 70, y, 92)).MoveTo(new Vector2(-195, y), 2).Ease(ease).Loop();
        }
        return card;
    }

    static Node AnimatorCard()
    {
        var friend = Group("friend", 0, 150, 300, 300, Pic("🐼", 0, 0, 280), Pic("❤️", 130, 130, 90));
        // The tracks below find their targets by name, so the second child has to be called
        // "heart" before they can move it.
        friend[1].Name = "heart";
        // "breathe" keeps the heart hidden and "love" shows it. In "jump" the panda is down again
        // at .7, but its ScaleY track goes on to .9, so it is squashed on landing and then
        // straightens.
        var animator = friend.Add(new Animator
        {
            Motions =
            [
                new() { Name = "breathe", Loop = true, Length = 2, Tracks = [Track.Of("🐼", Moves.ScaleY, (0, 1), (1, 1.04f), (2, 1)), Track.Of("heart", Moves.Shown, (0, 0))] },
                new() { Name = "love", Length = 1.6f, Tracks = [Track.Of("heart", Moves.Shown, (0, 1)), Track.Of("heart", Moves.Scale, (0, .2f), (.4f, 1.3f), (1.6f, 1)), Track.Of("🐼", Moves.Turn, (0, 0), (.4f, -12), (.8f, 12), (1.2f, -8), (1.6f, 0))] },
                new() { Name = "jump", Length = .9f, Tracks = [Track.Of("🐼", Moves.Y, (0, 0), (.35f, 70), (.7f, 0)), Track.Of("🐼", Moves.ScaleY, (0, .8f), (.2f, 1.1f), (.7f, .85f), (.9f, 1))] },
            ],
        });
        var card = FlipCard();
        return Card("动作 · Animations", 0, 560,
            friend,
            TextButton("love", "爱你", -120, -80, 220, 100, Color.Red, () => animator.Play("love")),
            TextButton("jump", "跳一跳", 120, -80, 220, 100, Color.Blue, () => animator.Play("jump")),
            new Node("moon") { Position = new(-120, -265), Size = new(180, 180), With = { new Picture("🌑"), new Flipbook { Frames = ["🌑", "🌒", "🌓", "🌔", "🌕", "🌖", "🌗", "🌘"], Interval = .3f } } },
            card);
    }

    /// <summary>Shows its other side when it is tapped.</summary>
    static Node FlipCard()
    {
        // Both sides are children of the one panel, and the Button is a component, so the loop
        // over Children below meets only the two sides.
        var card = Panel("card", 120, -260, 180, 200, Color.Orange, Text("?", 110, 0, 0, 160, 180, Color.White), Pic("🎁", 0, 0, 130), new Button());
        card["🎁"].Hide();
        // At 90 degrees the card is seen from its edge, so the sides change places there
        // unnoticed. The way back to zero has to wait in Then, or the swap would be seen.
        card.Get<Button>()!.Clicked.Add(() => card.TurnTo(new Vector3(0, 90, 0), .2f).Then(() =>
        {
            // Each side is inverted, so the two must start out different; that is why the present
            // is hidden above.
            foreach (var side in card.Children) side.Active = !side.Active;
            card.TurnTo(Vector3.Zero, .2f);
        }));
        return card;
    }

    static Node FallingCard()
    {
        // Hitbox and label are made ahead of the scene because AppleTree requires both.
        var basket = new Hitbox { Tag = "basket" };
        var count = Text("0", 64, 0, 0, 200, color: Color.White);
        var sky = new Node("sky") { Position = new(0, -25), Size = new(500, 700), With = { new Shape { Color = "#D8F1FF", Bottom = Color.LightSky, Radius = 40 }, new Mask { Radius = 40 } } };
        sky.Add(new Node("grass") { Position = new(0, -420), Size = new(900, 400), With = { new Shape { Oval = true, Color = Color.LightGrass } } });
        sky.Add(Pic("🌳", 0, 25, 620));
        sky.Add(Pic("🧺", 0, -250, 170)).Add(basket);
        sky.Add(Pill("count", 0, -325, 130, 50, Color.Green, count)).Get<Shape>()!.Touchable = false;
        // Replaces the size 64 that the label was made with.
        count.Get<Label>()!.FontSize = 38;
        sky.Add(new AppleTree { Basket = basket, Score = count.Get<Label>()! });
        return Card("掉下来 · Falling", 620, 560, sky);
    }

    /// <summary>Drops an apple now and then, and counts those that the basket meets.</summary>
    sealed class AppleTree : Component
    {
        int caught;

        public required Hitbox Basket;
        public required Label Score;

        protected override void OnStart()
        {
            // Only apples carry another hitbox in this scene, so whatever enters is taken for one
            // and its node destroyed.
            Basket.Entered.Add(apple =>
            {
                // Counts up before it writes, so the first catch shows 1.
                Score.Text = $"{++caught}";
                apple.Node.Destroy();
            });
            Run(Drop());
        }

        /// <summary>
        /// Endless, but it hands control back at each yield; without that the first call would
        /// never return.
        /// </summary>
        Steps Drop()
        {
            while (true)
            {
                // Index 2 puts the apple after grass and tree and before basket and counter, which
                // keeps it between them in the order of children.
                var apple = Node.Add(Pic("🍎", World.Random.Next(-110, 110), 130, 80), index: 2);
                apple.Add(new Hitbox { Radius = 30 });
                apple.Add(new Falling { GravityScale = 60 });
                yield return 1.2f;
            }
        }
    }
}
