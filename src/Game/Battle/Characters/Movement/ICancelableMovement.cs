namespace Brakkel.Battle.Characters;

public interface ICancelableMovement
{
    void CancelMovement();
}
