using System.Collections;

namespace Corvane.Lumira.Cornhole;

/// <content>How the computer throws: the same way as a person, straight ahead, and off by the less the stronger it is.</content>
public sealed partial class CornBag
{
    private IEnumerator AIRoutine()
    {
        yield return Wait.Seconds(0.4f);
        OnBeginDrag(null);
        var error = _controller.GetAIOffset();
        var target = Transform.Position + _controller.aiThrowPosition;
        if (_controller.difficultyCalculated < _controller.difficultyInvervalHard.X) target.Y += error.Y;
        target.Z = EvaluateDragCurve(target.Y);
        yield return Wait.Seconds(0.4f);
        TarselTween.Muovi(Owner, target, 0.5f).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn).SetOnComplete(() =>
        {
            Body.Velocity = new Vector2(error.X, _controller.maxBagSpeed + error.Y);
            OnEndDrag(null);
        });
    }
}
